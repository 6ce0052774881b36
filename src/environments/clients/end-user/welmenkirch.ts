/*
 * Builds the edition record of one client in the Tessau Verbund family: the shared family record
 * is copied first, then this client's title, map view, feedback and RFID settings are laid over
 * it.
 */
import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, locationHeaderPath, logoPath } from '../../edition-record';
import { tessauVerbund } from '../../families/tessau-verbund';

/**
 * No id parameter is needed because the asset names are fixed: the logo is the client's own, the
 * location header the family's. Moving the spread to the end would let family values win.
 */
export default (): EditionFields => ({
  ...tessauVerbund,
  title: 'Stadtwerke Welmenkirch',
  brandName: 'Tessau Verbund Kundennummer (optional)',
  logo: logoPath('welmenkirch'),
  locationHeader: locationHeaderPath('tessau-verbund'),
  mapCenter: { lat: 51.2334, lng: 12.7339 },
  mapZoomLevel: 10,
  relativeMarkerSize: 0.6,
  emailConfirmIsEnabled: false,
  faqUrl: '',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
  andCharge: false,
  adhocForward: true,
});
