/*
 * Orvanta edition whose external ids are 1 followed by five digits.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Lindfurt',
  creditor: ['Stadtwerke Lindfurt GmbH', 'Mühlweg 8, 97998 Lindfurt', 'DE31ZZZ09999999996'],
  mapCenter: { lat: 49.8021, lng: 9.9412 },
  externalIdRegEx: /^1\d{5}$/,
});
