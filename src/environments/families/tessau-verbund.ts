import { ClientType } from '../../models/edition-enums';
import { creditor, look } from '../edition-record';

/** A group of utilities that share one look and one creditor. */
export const tessauVerbund = {
  ...look('tessau-verbund'),
  ...creditor('Tessau Verbund AG', 'Bahnhofstraße 14, 04999 Ramsenhagen', 'DE67ZZZ09999990178'),
  clientType: ClientType.ENDNUTZER,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  dataPrivacyDialogEnabled: true,
};
