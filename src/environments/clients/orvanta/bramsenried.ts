/*
 * Orvanta edition whose external ids are eight digits, optionally extended as in 12345678-12.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Bramsenried',
  creditor: ['Stadtwerke Bramsenried AG', 'Gaswerkstraße 1, 97992 Bramsenried', 'DE95ZZZ09999990159'],
  mapCenter: { lat: 49.7915, lng: 9.93 },
  externalIdRegEx: /^\d{8}([-]\d{1,5})?$/,
});
