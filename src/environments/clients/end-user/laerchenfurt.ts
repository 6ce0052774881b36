/*
 * Combines look, creditor data and literal settings into an end-user edition with smaller map
 * markers.
 */
import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';

/**
 * relativeMarkerSize stands after look(id), so 0.6 holds even if look brings a size. The logo is
 * looked up under the id and has to exist by that name.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Lärchenfurt GmbH', 'Rathausplatz 38, 94995 Lärchenfurt', 'DE55ZZZ09999990297'),
  title: 'Stadtwerke Lärchenfurt',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Lärchenfurt Kundennummer',
  logo: logoPath(id),
  mapCenter: { lat: 48.6412, lng: 13.1947 },
  mapZoomLevel: 10,
  relativeMarkerSize: 0.6,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'service@laerchenfurt.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
});
