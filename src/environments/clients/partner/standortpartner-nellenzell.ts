import { OrderRfidMode } from '../../../models/edition-enums';
import { crashReports, creditor, type EditionFields } from '../../edition-record';
import {
  advertisingSection,
  businessConfirmation,
  businessSection,
  offerConsents,
  privacySection,
} from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Stadtwerke Nellenzell AG', 'Marktplatz 28, 50991 Nellenzell'),
  ...closedOperations,
  title: 'Stadtwerke Nellenzell Partner',
  brandName: 'Stadtwerke Nellenzell Kundennummer (optional)',
  sentry: crashReports('1.3.51'),
  cssTheme: `theme-${id}`,
  headerLogo: `assets/img/${id}.png`,
  welcomeText: [
    'Willkommen in der Standortpartner-App der Stadtwerke Nellenzell',
    'Hier haben Sie diverse Möglichkeiten zur Überwachung, Steuerung und Analyse Ihrer Ladestationen!',
  ],
  markerColors: markerColorsWithRoaming({
    available: '#00965e',
    occupied: '#1f78c8',
    other: '#f09100',
    faulted: '#cc202d',
  }),
  registerIsEnabled: true,
  emailConfirmInfoText:
    'Wir haben Ihnen einen Bestätigungscode an Ihre E-Mail Adresse geschickt. Für eine vollständige Aktivierung ihres Accounts müssen Sie den Bestätigungscode hier eingeben.',
  agreements: [businessConfirmation, ...offerConsents('Telefon', 'E-Mail', 'Post')],
  agreementSections: [
    privacySection('AGB & Datenschutzbestimmungen'),
    businessSection(),
    advertisingSection(),
  ],
  feedbackMailToEmail: 'emobil@nellenzell.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  lppDisableTicketMenu: false,
});
