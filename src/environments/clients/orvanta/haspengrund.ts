/*
 * Orvanta edition whose external ids have eight digits starting with 28, like 28123456.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Energie Haspengrund',
  creditor: ['Energie Haspengrund GmbH', 'Bahnhofstraße 12, 94990 Haspengrund', 'DE84ZZZ09999990163'],
  mapCenter: { lat: 48.527, lng: 13.3207 },
  externalIdRegEx: /^28\d{6}$/,
});
