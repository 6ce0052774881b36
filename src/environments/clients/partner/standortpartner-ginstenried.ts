import { orvantaPartner } from '../../families/orvanta-partner';

export default orvantaPartner({
  title: 'Stadtwerke Ginstenried',
  company: 'Stadtwerke Ginstenried GmbH',
  mapCenter: { lat: 49.9619, lng: 9.7703 },
});
