/*
 * Configures an orvanta member whose external ids are two digit groups, as in 1234-567.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Gemeindewerke Osterweil',
  creditor: ['Gemeindewerke Osterweil KU', 'Am Anger 2, 86998 Osterweil', 'DE44ZZZ09999999995'],
  mapCenter: { lat: 48.2317, lng: 10.8713 },
  externalIdRegEx: /^\d{3,6}-\d{3,5}$/,
});
