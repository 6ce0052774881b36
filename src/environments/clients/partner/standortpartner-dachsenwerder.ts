import { orvantaPartner } from '../../families/orvanta-partner';

export default orvantaPartner({
  title: 'Stadtwerke Dachsenwerder',
  company: 'Stadtwerke Dachsenwerder GmbH',
  mapCenter: { lat: 48.2686, lng: 10.8906 },
});
