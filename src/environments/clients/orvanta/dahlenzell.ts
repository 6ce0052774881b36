/*
 * Orvanta edition whose external ids have one to seven digits, starting with 1 to 7.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Gemeindewerke Dahlenzell GmbH',
  creditor: ['Gemeindewerke Dahlenzell GmbH', 'Ringstraße 15, 97991 Dahlenzell', 'DE22ZZZ09999990115'],
  mapCenter: { lat: 49.9578, lng: 9.7694 },
  externalIdRegEx: /^([1-7]\d{0,6})$/,
});
