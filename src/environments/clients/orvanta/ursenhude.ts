/*
 * Configures an orvanta member whose external ids may run from three to nine digits, unseparated.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Ursenhude',
  creditor: ['Stadtwerke Ursenhude GmbH', 'Am Wasserturm 49, 97998 Ursenhude', 'DE30EMO09999990165'],
  mapCenter: { lat: 49.8538, lng: 9.9578 },
  externalIdRegEx: /^\d{3,9}$/,
});
