/*
 * Orvanta edition whose external ids have eight digits starting with 2, like 21234567.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Gemeindewerke Drosselhafen GmbH',
  creditor: ['Gemeindewerke Drosselhafen GmbH', 'Am Wasserturm 26, 97998 Drosselhafen', 'DE78ZZZ09999990174'],
  mapCenter: { lat: 49.9838, lng: 9.5649 },
  externalIdRegEx: /^2\d{7}$/,
});
