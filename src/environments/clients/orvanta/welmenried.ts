/*
 * Configures an orvanta member whose external ids may be as short as one digit, at most six.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Welmenried GmbH',
  creditor: ['Stadtwerke Welmenried GmbH', 'Ringstraße 4, 94992 Welmenried', 'DE44ZZZ09999990107'],
  mapCenter: { lat: 48.5762, lng: 13.461 },
  externalIdRegEx: /^\d{1,6}$/,
});
