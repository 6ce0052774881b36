/*
 * Orvanta edition whose external ids are digits of any length, but not empty.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Überlandwerk Jarsenhagen',
  creditor: ['Überlandwerk Jarsenhagen GmbH', 'Talstraße 12, 94994 Jarsenhagen', 'DE71ZZZ09999990106'],
  mapCenter: { lat: 48.6362, lng: 13.1934 },
  externalIdRegEx: /^\d+$/,
});
