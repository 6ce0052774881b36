/*
 * Orvanta edition with six-digit external ids; its header logo is requested as a jpg, so the image
 * needs that format.
 */
import { headerLogoPath } from '../../edition-record';
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Dachsenstedt',
  creditor: [
    'Stadtwerke Dachsenstedt GmbH & Co. KG',
    'Am Umspannwerk 54, 97999 Dachsenstedt',
    'DE8510009999990145',
  ],
  mapCenter: { lat: 49.9931, lng: 9.5734 },
  externalIdRegEx: /^\d{6}$/,
  headerLogo: headerLogoPath('dachsenstedt', 'jpg'),
});
