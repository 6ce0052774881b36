/*
 * Configures an orvanta member whose external ids have seven digits starting with 6, like 6123456.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Melkenbrück GmbH',
  creditor: ['Stadtwerke Melkenbrück GmbH', 'Hauptstraße 57, 97997 Melkenbrück', 'DE09ZZZ09999990155'],
  mapCenter: { lat: 49.9884, lng: 9.5659 },
  externalIdRegEx: /^6\d{6}$/,
});
