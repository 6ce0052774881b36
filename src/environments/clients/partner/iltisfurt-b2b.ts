import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { crashReports, creditor, type EditionFields, locationHeaderPath, look } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Stadtwerke Iltisfurt GmbH', 'Ringstraße 8, 04994 Iltisfurt', ''),
  ...businessConsents,
  title: 'Stadtwerke Iltisfurt Partner',
  brandName: 'Kundennummer (optional)',
  sentry: crashReports('1.2.44'),
  welcomeText: ['Willkommen bei der Iltisfurt-Standortpartnerapp!'],
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 51.4582, lng: 12.6306 },
  relativeMarkerSize: 1,
  registerIsEnabled: true,
  registerTelephoneIsEnabled: false,
  emailConfirmIsEnabled: false,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'standortpartner@iltisfurt.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableNewLocation: true,
  lppDisableTariffChange: true,
  lppDisableNewChargingStations: true,
  lppDisableAdHocQrSticker: true,
  lppDisableTicketMenu: true,
});
