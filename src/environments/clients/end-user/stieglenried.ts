import { ActivateRfidMode, ClientType, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, look } from '../../edition-record';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Gemeindewerke Stieglenried GmbH & Co. KG', 'Ringstraße 42, 50998 Stieglenried'),
  title: 'Gemeindewerke Stieglenried',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  primaryColor: '#0069b4',
  locationHeader: locationHeaderPath(id, 'png'),
  relativeMarkerSize: 1,
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: true,
  registerTelephoneIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
