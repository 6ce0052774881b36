/*
 * Orvanta edition that passes no external id pattern, only title, creditor and map centre.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Brackenau',
  creditor: [
    'Stadtwerke Brackenau Versorgungs-GmbH',
    'Hafenstraße 31, 94998 Brackenau',
    'DE05ZZZ09999999994',
  ],
  mapCenter: { lat: 48.5731, lng: 13.4302 },
});
