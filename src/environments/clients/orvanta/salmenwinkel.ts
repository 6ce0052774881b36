/*
 * Configures an orvanta member whose external ids have seven digits, the first being 1 to 3.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Salmenwinkel',
  creditor: ['Stadtwerke Salmenwinkel GmbH', 'Schulstraße 10, 97994 Salmenwinkel', 'DE5200109999990157'],
  mapCenter: { lat: 49.8345, lng: 9.8776 },
  externalIdRegEx: /^[123]\d{6}$/,
});
