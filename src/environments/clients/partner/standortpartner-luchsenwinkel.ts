import { orvantaPartner } from '../../families/orvanta-partner';

export default orvantaPartner({
  title: 'Stadtwerke Luchsenwinkel',
  company: 'Stadtwerke Luchsenwinkel GmbH',
  mapCenter: { lat: 48.4209, lng: 10.8765 },
});
