/*
 * Combines look, creditor data and literal settings into an end-user edition without image paths
 * of its own.
 */
import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';

/**
 * The id is used in look(id) and nowhere else, so theme and images can come only from there.
 * Removing that spread would leave the record without them.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Lorchenhafen AG', 'Gewerbering 14, 40993 Lorchenhafen', 'DE07ZZZ09999990191'),
  title: 'Stadtwerke Lorchenhafen',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  mapCenter: { lat: 51.1046, lng: 6.9416 },
  mapZoomLevel: 10,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'emobil@lorchenhafen.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
});
