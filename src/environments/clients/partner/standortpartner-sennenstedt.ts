import { orvantaPartner } from '../../families/orvanta-partner';

export default orvantaPartner({
  title: 'Energie Sennenstedt',
  company: 'Energie Sennenstedt GmbH',
  mapCenter: { lat: 49.6654, lng: 10.0559 },
});
