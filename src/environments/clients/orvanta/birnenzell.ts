/*
 * Orvanta edition whose external ids are seven digits starting with 1.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Energie Birnenzell',
  creditor: ['Energie Birnenzell GmbH', 'Uferweg 25, 97996 Birnenzell', 'DE98STW09999990105'],
  mapCenter: { lat: 49.9841, lng: 9.5756 },
  externalIdRegEx: /^1\d{6}$/,
});
