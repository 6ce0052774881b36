import { ClientType, FeedbackMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor(
    'Energieversorgung Wachtelfurt GmbH & Co. KG',
    'Turbinenweg 57, 94991 Wachtelfurt',
    'DE44ZZZ09999990301',
  ),
  title: 'Wachtelfurt Autostrom',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Wachtelfurt Kundennummer (optional)',
  logo: logoPath(id),
  mapCenter: { lat: 48.4046, lng: 13.3046 },
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.wachtelfurt.example/laden/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
});
