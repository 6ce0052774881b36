/*
 * Orvanta edition whose external ids need a hyphen, from 12-3 up to 123456-12345.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Ibsenfurt',
  creditor: ['Stadtwerke Ibsenfurt GmbH', 'Rathausplatz 52, 97999 Ibsenfurt', 'DE80ZZZ09999990138'],
  mapCenter: { lat: 49.8425, lng: 9.6054 },
  externalIdRegEx: /^\d{2,6}[-]\d{1,5}$/,
});
