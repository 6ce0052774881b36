/*
 * Orvanta edition with four-digit external ids, leading zeros included: 0001 and 4013 both match.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Energieversorgung Dachsenmoos',
  creditor: [
    'Energieversorgung Dachsenmoos GmbH',
    'Am Umspannwerk 12, 97995 Dachsenmoos',
    'DE08STW09999990173',
  ],
  mapCenter: { lat: 49.9556, lng: 9.7658 },
  externalIdRegEx: /^((0[0-9][0-9][1-9])|([1-3][0-9]{3})|(40[0-1][0-3]))$/,
});
