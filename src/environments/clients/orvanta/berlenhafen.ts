/*
 * Orvanta edition with seven-digit external ids; its consents repeat the creditor's company name,
 * so change both together.
 */
import { orvantaMember } from '../../families/orvanta';
import { orvantaConsents } from '../../families/orvanta-common';

export default orvantaMember({
  title: 'Stadtwerke Berlenhafen',
  creditor: [
    'Stadtwerke Berlenhafen GmbH & Co. KG',
    'Am Umspannwerk 45, 97996 Berlenhafen',
    'DE1000109999990137',
  ],
  mapCenter: { lat: 49.8352, lng: 9.8901 },
  externalIdRegEx: /^\d{7}$/,
  agreements: orvantaConsents('Stadtwerke Berlenhafen GmbH & Co. KG', '.'),
});
