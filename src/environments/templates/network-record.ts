import type { ClientType } from '../../models/edition-enums';
import type { EditionFields, EditionRecord } from '../edition-record';

/** Lends API root and key to a network app while its user has not yet picked an edition. */
export const networkRecord =
  (clientType: ClientType, changes: Partial<EditionFields> = {}): EditionRecord =>
  () => ({
    title: '',
    brandName: '',
    clientType,
    registerIsEnabled: true,
    dataPrivacyDialogEnabled: true,
    ...changes,
  });
