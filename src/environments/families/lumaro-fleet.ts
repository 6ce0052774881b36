import { ClientType } from '../../models/edition-enums';
import { headerLogoPath, logoPath } from '../edition-record';
import { sampleCreditor } from '../templates/sample-creditor';

/** Our own editions for showing and testing what employers and employees do. */
export const lumaroFleet = {
  ...sampleCreditor,
  title: 'Lumaro Flotte',
  clientType: ClientType.ENDNUTZER,
  brandName: 'lumaro Kundennummer',
  jsonStorageUrl: 'https://files.lumaro.example',
  cssTheme: 'theme-lumaro-flotte',
  headerLogo: headerLogoPath('lumaro'),
  logo: logoPath('lumaro'),
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  dataPrivacyDialogEnabled: true,
};
