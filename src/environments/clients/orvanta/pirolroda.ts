/*
 * Configures an orvanta member with eight-digit external ids: 01234567 matches, but 00123456 fails
 * both alternatives.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Pirolroda',
  creditor: ['Stadtwerke Pirolroda GmbH & Co. KG', 'Marktplatz 44, 86998 Pirolroda', 'DE75ZZZ09999990131'],
  mapCenter: { lat: 48.3641, lng: 10.8985 },
  externalIdRegEx: /^((0[1-9][0-9]{6})|([1-9][0-9]{7}))$/,
});
