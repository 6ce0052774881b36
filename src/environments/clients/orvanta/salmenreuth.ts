/*
 * Configures an orvanta member whose external ids have six digits starting with 8 or 9.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Salmenreuth',
  creditor: ['Stadtwerke Salmenreuth GmbH', 'Ringstraße 43, 97991 Salmenreuth', 'DE38ZZZ09999990118'],
  mapCenter: { lat: 49.8616, lng: 9.9641 },
  externalIdRegEx: /^[8-9]\d{5}$/,
});
