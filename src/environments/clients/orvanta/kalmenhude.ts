/*
 * Orvanta edition whose external ids have one to six digits, so 7 matches.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Energieversorgung Kalmenhude',
  creditor: ['Energieversorgung Kalmenhude GmbH', 'Werkstraße 42, 94993 Kalmenhude', 'DE53ZZZ09999990139'],
  mapCenter: { lat: 48.35, lng: 13.3131 },
  externalIdRegEx: /^\d{1,6}$/,
});
