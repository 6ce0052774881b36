import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { crashReports, creditor, type EditionFields, look, welcomeImagePath } from '../../edition-record';
import {
  advertising,
  advertisingSection,
  businessSection,
  privacySection,
  required,
} from '../../templates/consents';
import { sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Stadtwerke Ramsenried AG', 'Turbinenweg 57, 50994 Ramsenried', 'DE16ZZZ09999990417'),
  title: 'Standortpartner Ramsenried',
  brandName: 'Stadtwerke Ramsenried Kundennummer (optional)',
  sentry: crashReports('1.2.45'),
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Herzlich Willkommen bei den Stadtwerken Ramsenried',
  relativeMarkerSize: 0.5,
  registerIsEnabled: true,
  registerUrl: 'https://formulare.ramsenried.example/registrierung',
  emailConfirmIsEnabled: false,
  agreements: [
    required(advertising('E-Mail', '   Hier erhalten Sie Aktionswerbungen von uns  einfach per eMail')),
  ],
  agreementSections: [privacySection(), businessSection(), advertisingSection({ title: 'Opt-Ins' })],
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'emobil@ramsenried.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableNewLocation: true,
  lppDisableTicketMenu: true,
  lppEnableStartStopTransaction: true,
});
