import { ClientType } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Energie Harmenwörth AG', 'Talstraße 42, 97996 Harmenwörth', 'n/a'),
  title: 'Energie Harmenwörth',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Energie Harmenwörth Kundennummer (optional)',
  logo: logoPath(id),
  mapCenter: { lat: 49.9789, lng: 9.9743 },
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: false,
  registerTelephoneIsEnabled: true,
  externalIdRequired: false,
  dataPrivacyDialogEnabled: true,
  feedbackMailToEmail: 'emobil@harmenwoerth.example',
});
