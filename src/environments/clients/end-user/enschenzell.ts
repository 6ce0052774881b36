import { ClientType, FeedbackMode } from '../../../models/edition-enums';
import { crashReports, creditor, type EditionFields, look } from '../../edition-record';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Enschenzell GmbH', 'Uferweg 22, 04998 Enschenzell', 'DE21ZZZ09999990327'),
  title: 'Stadtwerke Enschenzell',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Enschenzell Kundennummer (optional)',
  sentry: crashReports('1.1.15'),
  mapCenter: { lat: 51.3341, lng: 12.609 },
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.enschenzell.example/laden/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  andCharge: true,
});
