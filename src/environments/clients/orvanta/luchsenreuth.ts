/*
 * Orvanta edition whose external ids have two to seven digits; a single digit fails.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Überlandwerk Luchsenreuth AG',
  creditor: ['Überlandwerk Luchsenreuth AG', 'Am Umspannwerk 50, 97991 Luchsenreuth', 'DE3210009999990129'],
  mapCenter: { lat: 49.9878, lng: 9.5773 },
  externalIdRegEx: /^\d{2,7}$/,
});
