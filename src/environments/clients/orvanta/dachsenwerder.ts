/*
 * Orvanta edition whose external ids have ten digits, the first being 0, 1 or 9.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Dachsenwerder',
  creditor: [
    'Stadtwerke Dachsenwerder GmbH',
    'Alte Poststraße 49, 86994 Dachsenwerder',
    'DE55ZZZ09999990103',
  ],
  mapCenter: { lat: 48.2686, lng: 10.8906 },
  externalIdRegEx: /^(([0-1][0-9]{9})|(9[0-9]{9}))$/,
});
