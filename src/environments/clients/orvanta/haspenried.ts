/*
 * Orvanta edition whose external ids have seven digits starting with 1, like 1234567.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Haspenried',
  creditor: ['Stadtwerke Haspenried AG', 'Industriestraße 56, 97990 Haspenried', 'DE47ZZZ09999990150'],
  mapCenter: { lat: 49.7719, lng: 9.9905 },
  externalIdRegEx: /^1\d{6}$/,
});
