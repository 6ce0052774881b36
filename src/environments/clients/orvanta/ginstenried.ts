/*
 * Orvanta edition whose external ids are exactly six digits, leading zeros included.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Ginstenried',
  creditor: ['Stadtwerke Ginstenried GmbH', 'Lindenallee 29, 97994 Ginstenried', 'DE6310009999990153'],
  mapCenter: { lat: 49.8417, lng: 9.6109 },
  externalIdRegEx: /^\d{6}$/,
});
