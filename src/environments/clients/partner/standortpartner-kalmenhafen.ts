import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  creditor,
  type EditionFields,
  locationHeaderPath,
  logoPath,
  look,
  welcomeImagePath,
} from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { markerColors, signalPalette } from '../../templates/marker-colors';
import { closedOperations } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Kalmenhafen GmbH', 'Gewerbering 44, 86999 Kalmenhafen', 'DE79ZZZ09999990350'),
  ...businessConsents,
  ...closedOperations,
  title: 'Stadtwerke Kalmenhafen Partner',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Kundennummer (optional)',
  logo: logoPath(id),
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Herzlich Willkommen bei Stadtwerke Kalmenhafen!',
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 48.0917, lng: 10.8811 },
  mapZoomLevel: 10,
  markerColors: markerColors(signalPalette),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'standortpartner@kalmenhafen.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: true,
});
