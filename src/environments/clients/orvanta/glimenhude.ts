/*
 * Orvanta edition that passes no external id pattern of its own to orvantaMember.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Glimenhude GmbH',
  creditor: ['Stadtwerke Glimenhude GmbH', 'Gaswerkstraße 48, 94995 Glimenhude', 'DE27ZZZ09999990122'],
  mapCenter: { lat: 48.4066, lng: 13.3138 },
});
