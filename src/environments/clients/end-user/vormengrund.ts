import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Vormengrund GmbH', 'Mühlweg 58, 53998 Vormengrund', 'DE80ZZZ09999990332'),
  title: 'Stadtwerke Vormengrund',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Vormengrund Kundennummer (optional)',
  logo: logoPath(id),
  mapCenter: { lat: 50.8164, lng: 7.1642 },
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: false,
  registerTelephoneIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: '',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  andCharge: true,
  adhocForward: true,
});
