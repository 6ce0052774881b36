/*
 * Configures an orvanta member whose external ids have six digits starting with 1 or 6, like
 * 612345.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Gemeindewerke Zeisenwinkel GmbH',
  creditor: [
    'Gemeindewerke Zeisenwinkel GmbH',
    'Am Umspannwerk 54, 86994 Zeisenwinkel',
    'DE49ZZZ09999990114',
  ],
  mapCenter: { lat: 48.3579, lng: 10.978 },
  externalIdRegEx: /^[16]\d{5}$/,
});
