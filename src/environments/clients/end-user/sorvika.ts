import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Sorvika Elektro AG', 'Gaswerkstraße 31, 50990 Espenhude', 'DE68ZZZ09999990257'),
  title: 'Sorvika Autostrom',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Sorvika Elektro Vertragskonto',
  mapCenter: { lat: 50.9939, lng: 6.7973 },
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: false,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.sorvika.example/elektromobilitaet',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'service@sorvika.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
});
