/*
 * Builds the settings of the Energie Malvenwörth edition from look, its creditor and its own
 * fields.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';

/**
 * No map center or marker colors are set here, so whatever look returns for them, if anything,
 * stays in force.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Energie Malvenwörth GmbH', 'Ringstraße 11, 51997 Malvenwörth', 'DE28ZZZ09999990201'),
  title: 'Energie Malvenwörth',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Energie Malvenwörth Kundennummer',
  logo: logoPath(id),
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'emobil@malvenwoerth.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
