/*
 * Orvanta edition whose external ids are 10 plus five digits, like 1012345.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Holmenwinkel',
  creditor: ['Stadtwerke Holmenwinkel GmbH', 'Gaswerkstraße 54, 86997 Holmenwinkel', 'DE05ZZZ09999990130'],
  mapCenter: { lat: 48.2757, lng: 10.8318 },
  externalIdRegEx: /^10\d{5}$/,
});
