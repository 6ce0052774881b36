/*
 * Orvanta edition whose external ids have seven digits starting with 10, like 1012345.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Bramsenfurt AG',
  creditor: ['Stadtwerke Bramsenfurt AG', 'Hauptstraße 27, 97994 Bramsenfurt', 'DE7400109999990149'],
  mapCenter: { lat: 49.9619, lng: 9.7703 },
  externalIdRegEx: /^10\d{5}$/,
});
