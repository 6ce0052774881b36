/*
 * Orvanta edition whose external ids have eight digits starting with 1 or 2.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Gemeindewerke Hurlenbrück GmbH',
  creditor: ['Gemeindewerke Hurlenbrück GmbH', 'Uferweg 53, 86991 Hurlenbrück', 'DE73ZZZ09999990167'],
  mapCenter: { lat: 48.4052, lng: 10.833 },
  externalIdRegEx: /^[12]\d{7}$/,
});
