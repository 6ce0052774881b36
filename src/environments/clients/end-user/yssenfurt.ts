/*
 * Builds an edition record from look(id), creditor data and own fields, and switches on employer
 * invitation codes directly instead of spreading a template.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';

/**
 * Subject and body of the invitation mail are written out here, so changes to the shared
 * invitation template do not reach this client.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Yssenfurt GmbH', 'Werkstraße 45, 04994 Yssenfurt', 'DE74ZZZ09999990246'),
  title: 'Yssenfurt lädt',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Yssenfurt Kundennummer (optional)',
  mapCenter: { lat: 51.3853, lng: 12.5022 },
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.yssenfurt.example/laden/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  employerInvitationCodesEnabled: true,
  employerInvitationEmailSubjectText: 'Unsere E-Mobility App: Mitarbeiter-Einladung',
  employerInvitationEmailBodyText: 'Hier könnte ein Einleitungssatz für die Mitarbeiter-Einladung stehen.',
});
