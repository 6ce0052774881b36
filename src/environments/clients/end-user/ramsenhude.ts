/*
 * Builds an end-user edition record from an id, with RFID ordering set to ALWAYS.
 */
import { ClientType, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';
import { advertisingSection, companyConsents } from '../../templates/consents';

/**
 * externalIdRegEx wants two groups of digits joined by a hyphen, and its lookahead rejects 14 or
 * more characters. '12345678901-1' has 13 and matches; '12345678901-12' has 14 and fails.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Energieversorgung Ramsenhude GmbH', 'Uferweg 8, 41991 Ramsenhude', 'DE87ZZZ09999990206'),
  title: 'Energieversorgung Ramsenhude',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  registerIsEnabled: true,
  emailConfirmIsEnabled: false,
  externalIdRegEx: /^(?!.{14})\d{1,11}-\d{1,11}$/,
  agreements: companyConsents('Energieversorgung Ramsenhude GmbH', 'E-Mail'),
  agreementSections: [advertisingSection()],
  dataPrivacyDialogEnabled: true,
  feedbackMailToEmail: 'kundenservice@ramsenhude.example',
  orderRfidIsEnabled: OrderRfidMode.ALWAYS,
  adhocForward: true,
});
