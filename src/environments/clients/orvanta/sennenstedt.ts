/*
 * Configures an orvanta member with its own brandName and seven-digit external ids starting with
 * 5, like 5123456.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Energie Sennenstedt',
  creditor: ['Energie Sennenstedt GmbH', 'Ringstraße 36, 97994 Sennenstedt', 'DE25ZZZ09999990158'],
  mapCenter: { lat: 49.6654, lng: 10.0559 },
  externalIdRegEx: /^5\d{6}$/,
  brandName: 'Stromkundennummer Sennenstedt',
});
