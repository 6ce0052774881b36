/*
 * Orvanta edition whose external ids have seven digits starting with 50, like 5012345.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Berlenzell AG',
  creditor: ['Stadtwerke Berlenzell AG', 'Industriestraße 2, 97995 Berlenzell', 'DE8710009999990109'],
  mapCenter: { lat: 49.9644, lng: 9.7713 },
  externalIdRegEx: /^50\d{5}$/,
});
