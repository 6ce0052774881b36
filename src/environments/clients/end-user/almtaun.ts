/*
 * Gives the record of an end-user edition that makes no creditor call.
 */
import { ClientType } from '../../../models/edition-enums';
import { type EditionFields, logoPath, look } from '../../edition-record';

/**
 * Values from look(id) come first, so the literals here override them on a shared key.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  title: 'E-Werk Almtaun',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Registrierungscode',
  logo: logoPath(id),
  mapCenter: { lat: 48.3018, lng: 14.2805 },
  registerIsEnabled: true,
  registerCountryDefaultId: 163,
  dataPrivacyDialogEnabled: true,
});
