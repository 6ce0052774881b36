import { orvantaPartner } from '../../families/orvanta-partner';

export default orvantaPartner({
  title: 'Stadtwerke Salmenwinkel',
  company: 'Stadtwerke Salmenwinkel GmbH',
  mapCenter: { lat: 49.8345, lng: 9.8776 },
});
