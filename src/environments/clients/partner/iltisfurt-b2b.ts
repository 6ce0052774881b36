import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { crashReports, creditor, type EditionFields, locationHeaderPath, look } from '../../edition-record';
import { businessConsents } from '../../templates/consents';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Iltisfurt GmbH', 'Ringstraße 8, 04994 Iltisfurt', ''),
  ...businessConsents,
  title: 'Stadtwerke Iltisfurt Partner',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Kundennummer (optional)',
  sentry: crashReports('1.2.44'),
  welcomeText: ['Willkommen bei der Iltisfurt-Standortpartnerapp!'],
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 51.4582, lng: 12.6306 },
  mapZoomLevel: 10,
  relativeMarkerSize: 1,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  registerTelephoneIsEnabled: false,
  emailConfirmIsEnabled: false,
  dataPrivacyDialogEnabled: true,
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
