/*
 * Orvanta edition that takes seven-digit external ids with a leading 1, nothing shorter.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Holmenroda',
  creditor: ['Stadtwerke Holmenroda GmbH & Co. KG', 'Ringstraße 41, 86997 Holmenroda', 'DE89ZZZ09999990170'],
  mapCenter: { lat: 48.0851, lng: 10.8757 },
  externalIdRegEx: /^1\d{6}$/,
});
