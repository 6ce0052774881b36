/*
 * Builds an edition record from look(id) and own fields, with no creditor block and with the plain
 * marker palette rather than the roaming one.
 */
import { ClientType } from '../../../models/edition-enums';
import { type EditionFields, locationHeaderPath, look } from '../../edition-record';
import { markerColors } from '../../templates/marker-colors';

/**
 * The location header is requested as a png; other and faulted share #d64541.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  title: 'Energie Zirbenhafen',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Energie Zirbenhafen Stromkundennummer',
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 51.3992, lng: 12.2241 },
  mapZoomLevel: 20,
  markerColors: markerColors({
    available: '#26996b',
    occupied: '#00549f',
    other: '#d64541',
    faulted: '#d64541',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.zirbenhafen.example/hilfe',
  adhocForward: true,
});
