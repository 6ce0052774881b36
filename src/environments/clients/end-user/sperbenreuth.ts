import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { crashReports, creditor, type EditionFields, look } from '../../edition-record';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Energie Sperbenreuth AG', 'Hafenstraße 49, 04998 Sperbenreuth', 'DE50ZZZ09999990290'),
  title: 'Energie Sperbenreuth',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Energie Sperbenreuth Kundennummer',
  sentry: crashReports('1.0.0'),
  mapCenter: { lat: 51.2815, lng: 12.5959 },
  registerIsEnabled: true,
  externalIdRequired: true,
  externalIdRegEx: /^(21|24|26|29)\d{7}$/,
  dataPrivacyDialogEnabled: true,
  faqUrl: '',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'laden@sperbenreuth.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
});
