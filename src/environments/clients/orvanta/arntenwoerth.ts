/*
 * Orvanta edition whose external ids are S plus seven or eight digits.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Arntenwörth GmbH',
  creditor: ['Stadtwerke Arntenwörth GmbH', 'Hauptstraße 15, 94992 Arntenwörth', 'DE5400109999990121'],
  mapCenter: { lat: 48.7357, lng: 13.5954 },
  externalIdRegEx: /^S\d{7,8}$/,
});
