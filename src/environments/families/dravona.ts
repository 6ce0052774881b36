import { ClientType } from '../../models/edition-enums';
import { MarkerCarIcon } from '../../models/marker-svg';
import { logoPath } from '../edition-record';

/** A manufacturer with an edition for each of its sites. */
export const dravona = {
  clientType: ClientType.ENDNUTZER,
  cssTheme: 'theme-dravona',
  logo: logoPath('dravona'),
  markerCarIcon: MarkerCarIcon.BRANDED_3,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  dataPrivacyDialogEnabled: true,
};
