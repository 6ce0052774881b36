import { orvantaPartner } from '../../families/orvanta-partner';

export default orvantaPartner({
  title: 'Gemeindewerke Dahlenzell GmbH',
  company: 'Gemeindewerke Dahlenzell GmbH',
  mapCenter: { lat: 49.9578, lng: 9.7694 },
});
