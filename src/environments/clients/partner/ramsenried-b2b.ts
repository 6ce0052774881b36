import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { crashReports, creditor, type EditionFields, look, welcomeImagePath } from '../../edition-record';
import {
  advertising,
  advertisingSection,
  businessSection,
  privacySection,
  required,
} from '../../templates/consents';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Ramsenried AG', 'Turbinenweg 57, 50994 Ramsenried', 'DE16ZZZ09999990417'),
  title: 'Standortpartner Ramsenried',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Stadtwerke Ramsenried Kundennummer (optional)',
  sentry: crashReports('1.2.45'),
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Herzlich Willkommen bei den Stadtwerken Ramsenried',
  mapZoomLevel: 10,
  relativeMarkerSize: 0.5,
  registerIsEnabled: true,
  registerUrl: 'https://formulare.ramsenried.example/registrierung',
  registerCountryDefaultId: 48,
  emailConfirmIsEnabled: false,
  agreements: [
    required(advertising('E-Mail', '   Hier erhalten Sie Aktionswerbungen von uns  einfach per eMail')),
  ],
  agreementSections: [privacySection(), businessSection(), advertisingSection({ title: 'Opt-Ins' })],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'emobil@ramsenried.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableNewLocation: true,
  lppDisableTicketMenu: true,
  lppEnableStartStopTransaction: true,
});
