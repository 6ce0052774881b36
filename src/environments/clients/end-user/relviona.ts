/*
 * Builds an end-user edition record from an id, which supplies the look and the location header.
 */
import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, look } from '../../edition-record';

/**
 * The plain fields follow both spreads and so take precedence. A default added to look does not
 * change a value that is set here.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Relviona Energie GmbH', 'Ringstraße 3, 97990 Fennengrund', ''),
  title: 'Relviona lädt',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 49.8376, lng: 9.8817 },
  mapZoomLevel: 15,
  relativeMarkerSize: 1,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'emobil@relviona.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  adhocForward: true,
});
