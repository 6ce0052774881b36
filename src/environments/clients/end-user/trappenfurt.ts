import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { termsSection } from '../../templates/consents';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Trappenfurt GmbH', 'Gewerbering 50, 04991 Trappenfurt', 'DE17ZZZ09999990302'),
  title: 'Stadtwerke Trappenfurt',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Trappenfurt Kundennummer (optional)',
  logo: logoPath(id),
  registerIsEnabled: true,
  agreementSections: [termsSection()],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.trappenfurt.example/hilfe',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'emobil@trappenfurt.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
