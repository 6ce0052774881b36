/*
 * Configures an orvanta member with seven-digit external ids: 1001234 and 2001234 match, 3001234
 * does not.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Überlandwerk Sperbenfurt',
  creditor: ['Überlandwerk Sperbenfurt AG', 'Hauptstraße 52, 97992 Sperbenfurt', 'DE58ZZZ09999990146'],
  mapCenter: { lat: 49.9558, lng: 9.77 },
  externalIdRegEx: /^(100|200)\d{4}$/,
});
