import {
  ActivateRfidMode,
  ClientType,
  FeedbackMode,
  KestoType,
  OrderRfidMode,
} from '../../../models/edition-enums';
import { crashReports, creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { invitationLetter } from '../../templates/employer';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Terqona GmbH & Co. KG', 'Ringstraße 34, 04990 Trappenroda', 'DE94ZZZ09999990177'),
  title: 'Terqona Arbeitgeber',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Externe Referenz',
  sentry: crashReports('1.2.26'),
  logo: logoPath(id),
  mapCenter: { lat: 51.2736, lng: 12.5907 },
  mapZoomLevel: 10,
  markerColors: markerColorsWithRoaming({
    available: '#00ff00',
    occupied: '#0000ff',
    other: '#ffff00',
    faulted: '#ff0000',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  emailConfirmIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.terqona.example/laden/faq',
  showChargeNowInSideMenu: false,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'flotte@terqona.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  kestoType: KestoType.EMPLOYER_ONLY,
  employerInvitationCodesEnabled: true,
  employerInvitationEmailSubjectText: 'Mitarbeiter-Einladung – Terqona',
  employerInvitationEmailBodyText: invitationLetter('Terqona'),
  enableEmployerReimbursementOverview: false,
});
