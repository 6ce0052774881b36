/*
 * Orvanta edition whose external ids have seven digits starting with 1 or 001, like 0011234.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Lärchenbrück GmbH',
  creditor: ['Stadtwerke Lärchenbrück GmbH', 'Gaswerkstraße 53, 86991 Lärchenbrück', 'DE9610009999990141'],
  mapCenter: { lat: 48.0915, lng: 10.8763 },
  externalIdRegEx: /^((1\d{6})|(001\d{4}))$/,
});
