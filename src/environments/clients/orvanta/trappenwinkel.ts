/*
 * Configures an orvanta member whose external ids have eight digits starting with 2, like
 * 21234567.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Trappenwinkel',
  creditor: ['Stadtwerke Trappenwinkel GmbH', 'Am Wasserturm 50, 94998 Trappenwinkel', 'DE03ZZZ09999990166'],
  mapCenter: { lat: 48.5707, lng: 13.4514 },
  externalIdRegEx: /^2\d{7}$/,
});
