import { orvantaPartner } from '../../families/orvanta-partner';

export default orvantaPartner({
  title: 'Energie Glimenfurt GmbH & Co. KG',
  company: 'Energie Glimenfurt GmbH & Co. KG',
  mapCenter: { lat: 49.9878, lng: 9.5773 },
});
