/*
 * Orvanta edition that recolours one marker state: available follows the palette spread and so
 * replaces its value. External ids are six digits starting with 1.
 */
import { orvantaMember } from '../../families/orvanta';
import { orvantaPalette } from '../../families/orvanta-common';
import { markerColors } from '../../templates/marker-colors';

export default orvantaMember({
  title: 'Stadtwerke Dahlenhafen',
  creditor: ['Stadtwerke Dahlenhafen GmbH & Co. KG', 'Talstraße 43, 94990 Dahlenhafen', 'DE60ZZZ09999990110'],
  mapCenter: { lat: 48.6484, lng: 13.6258 },
  externalIdRegEx: /^1\d{5}$/,
  markerColors: markerColors({ ...orvantaPalette, available: '#9cc41b' }),
});
