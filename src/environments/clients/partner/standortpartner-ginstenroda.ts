import { orvantaPartner } from '../../families/orvanta-partner';

export default orvantaPartner({
  title: 'Überlandwerk Ginstenroda GmbH',
  company: 'Überlandwerk Ginstenroda GmbH',
  mapCenter: { lat: 49.9803, lng: 9.965 },
});
