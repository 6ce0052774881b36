/*
 * Configures an orvanta member edition whose external id pattern accepts exactly eight digits,
 * like 12345678.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Luchsenwinkel',
  creditor: ['Stadtwerke Luchsenwinkel GmbH', 'Gewerbering 13, 86994 Luchsenwinkel', 'DE2100109999990133'],
  mapCenter: { lat: 48.4209, lng: 10.8765 },
  externalIdRegEx: /^\d{8}$/,
});
