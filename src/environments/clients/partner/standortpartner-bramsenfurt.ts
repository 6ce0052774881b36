import { orvantaPartner } from '../../families/orvanta-partner';

export default orvantaPartner({
  title: 'Stadtwerke Bramsenfurt AG',
  company: 'Stadtwerke Bramsenfurt AG',
  mapCenter: { lat: 49.9619, lng: 9.7703 },
});
