import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Energie Tannenreuth GmbH', 'Lindenallee 26, 97990 Tannenreuth', 'DE64ZZZ09999990426'),
  title: 'Energie Tannenreuth',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Energie Tannenreuth Kundennummer',
  mapCenter: { lat: 50.049, lng: 10.2235 },
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.tannenreuth.example/laden/faq',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'app@tannenreuth.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
});
