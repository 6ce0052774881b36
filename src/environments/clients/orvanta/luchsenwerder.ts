/*
 * Orvanta edition whose external ids are 1 plus six digits, like 1234567.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Überlandwerk Luchsenwerder',
  creditor: ['Überlandwerk Luchsenwerder GmbH', 'Uferweg 20, 86990 Luchsenwerder', 'DE97ZZZ09999990123'],
  mapCenter: { lat: 48.429, lng: 10.8665 },
  externalIdRegEx: /^1\d{6}$/,
});
