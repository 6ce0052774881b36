import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, logoPath, look } from '../../edition-record';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Energie Drosselhude GmbH', 'Industriestraße 19, 04991 Drosselhude', 'DE93ZZZ09999990195'),
  title: 'Drosselhude Autostrom',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Energie Drosselhude Kundennummer',
  primaryColor: '#f39200',
  logo: logoPath(id),
  locationHeader: locationHeaderPath(id),
  registerIsEnabled: false,
  enableExternalId: false,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
});
