/*
 * Configures an orvanta member whose external ids total seven digits: a 5, five digits, one more.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Gemeindewerke Tellengrund',
  creditor: ['Gemeindewerke Tellengrund GmbH', 'Uferweg 45, 86992 Tellengrund', 'DE76STW09999990113'],
  mapCenter: { lat: 48.2713, lng: 10.8348 },
  externalIdRegEx: /^5\d{5}[0-9]$/,
});
