/*
 * Builds an end-user edition that replaces the marker colours with its own palette and otherwise
 * combines look, creditor and literal settings.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { markerColors } from '../../templates/marker-colors';

/**
 * The four marker states get four different colours, which keeps them distinguishable on the map.
 * Because markerColors is listed after look(id), this palette wins over one set there.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Isvorix Mobility GmbH', 'Rathausplatz 15, 94999 Enschenreuth', 'DE08ZZZ09999990270'),
  title: 'Isvorix Mobility',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  logo: logoPath(id),
  mapCenter: { lat: 48.5777, lng: 13.4629 },
  mapZoomLevel: 8,
  markerColors: markerColors({
    available: '#2ea043',
    occupied: '#0069b4',
    other: '#707880',
    faulted: '#be1e3c',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
