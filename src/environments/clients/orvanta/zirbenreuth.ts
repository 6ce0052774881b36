/*
 * Configures an orvanta member with eight-digit external ids; 2123.4567 and 21234567 both match
 * the pattern.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Zirbenreuth',
  creditor: ['Stadtwerke Zirbenreuth GmbH', 'Hafenstraße 8, 94996 Zirbenreuth', 'DE11ZZZ09999990119'],
  mapCenter: { lat: 48.5216, lng: 13.3198 },
  externalIdRegEx: /^2\d{3}\.?\d{4}$/,
});
