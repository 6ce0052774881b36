/*
 * Configures an orvanta member whose external ids are a 1 plus five digits, like 123456.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Welmenhude',
  creditor: ['Stadtwerke Welmenhude GmbH', 'Bahnhofstraße 23, 94995 Welmenhude', 'DE16ZZZ09999990126'],
  mapCenter: { lat: 48.5503, lng: 13.2251 },
  externalIdRegEx: /^1\d{5}$/,
});
