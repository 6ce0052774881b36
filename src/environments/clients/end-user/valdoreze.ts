import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Valdorèze Énergie SAS', '40 rue des Tilleuls, 67099 Valdorèze', 'FR36ZZZ09999990292'),
  title: 'Valdorèze Énergie',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Valdorèze Énergie Kundennummer',
  mapCenter: { lat: 48.5797, lng: 7.7464 },
  mapZoomLevel: 10,
  registerIsEnabled: true,
  registerCountryDefaultId: 61,
  registerDayOfBirthIsEnabled: true,
  registerTelephoneIsEnabled: true,
  enableExternalId: false,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.valdoreze.example/hilfe',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'laden@valdoreze.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
});
