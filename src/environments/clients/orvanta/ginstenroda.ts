/*
 * Orvanta edition whose external ids look like 1112345, optionally followed by exactly /123.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Überlandwerk Ginstenroda GmbH',
  creditor: ['Überlandwerk Ginstenroda GmbH', 'Am Umspannwerk 35, 97994 Ginstenroda', 'DE36ZZZ09999990154'],
  mapCenter: { lat: 49.9803, lng: 9.965 },
  externalIdRegEx: /^11\d{5}([/]123)?$/,
});
