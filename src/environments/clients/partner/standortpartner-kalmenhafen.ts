import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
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
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Stadtwerke Kalmenhafen GmbH', 'Gewerbering 44, 86999 Kalmenhafen', 'DE79ZZZ09999990350'),
  ...businessConsents,
  ...closedOperations,
  title: 'Stadtwerke Kalmenhafen Partner',
  brandName: 'Kundennummer (optional)',
  logo: logoPath(id),
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Herzlich Willkommen bei Stadtwerke Kalmenhafen!',
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 48.0917, lng: 10.8811 },
  markerColors: markerColors(signalPalette),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  feedbackMailToEmail: 'standortpartner@kalmenhafen.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: true,
});
