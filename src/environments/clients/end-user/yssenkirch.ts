/*
 * Builds a small edition record from look(id) and a few own fields.
 */
import { ClientType } from '../../../models/edition-enums';
import { type EditionFields, look } from '../../edition-record';

/**
 * externalIdRegEx accepts an empty string or exactly nine digits, such as 123456789.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  title: 'Stadtwerke Yssenkirch',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  mapCenter: { lat: 51.3541, lng: 11.9954 },
  registerIsEnabled: true,
  externalIdRegEx: /^$|^\d{9}$/,
  dataPrivacyDialogEnabled: true,
});
