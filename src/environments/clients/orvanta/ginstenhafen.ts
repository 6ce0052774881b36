/*
 * Orvanta edition whose external ids have six digits starting with 1, like 123456.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Gemeindewerke Ginstenhafen GmbH',
  creditor: ['Gemeindewerke Ginstenhafen GmbH', 'Bahnhofstraße 27, 97995 Ginstenhafen', 'DE41EMO09999990161'],
  mapCenter: { lat: 50.0529, lng: 10.2199 },
  externalIdRegEx: /^1\d{5}$/,
});
