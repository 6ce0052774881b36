import { ClientType } from '../../models/edition-enums';
import { creditor, locationHeaderPath, logoPath, look } from '../edition-record';

/** A utility’s offer for fleets, with apps for the public, for employers and for employees. */
export const flottara = {
  ...look('flottara'),
  ...creditor('Flottara GmbH & Co. KG', 'Hauptstraße 5, 04996 Prellenfurt', 'DE24ZZZ09999990176'),
  clientType: ClientType.ENDNUTZER,
  brandName: 'Flottara Kundennummer',
  logo: logoPath('flottara'),
  locationHeader: locationHeaderPath('flottara'),
  mapCenter: { lat: 51.3754, lng: 12.7368 },
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  dataPrivacyDialogEnabled: true,
};
