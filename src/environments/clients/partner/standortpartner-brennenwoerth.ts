import { orvantaPartner } from '../../families/orvanta-partner';

export default orvantaPartner({
  title: 'Stadtwerke Brennenwörth AG',
  company: 'Stadtwerke Brennenwörth AG',
  mapCenter: { lat: 48.5437, lng: 13.2311 },
});
