/*
 * Orvanta edition whose external ids have seven digits starting with 71, like 7112345.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Brennenwörth AG',
  creditor: ['Stadtwerke Brennenwörth AG', 'Rathausplatz 25, 94999 Brennenwörth', 'DE86ZZZ09999990127'],
  mapCenter: { lat: 48.5437, lng: 13.2311 },
  externalIdRegEx: /^71\d{5}$/,
});
