/*
 * Sets up an end-user record with crash reports and a fixed format for the external id.
 */
import { ClientType } from '../../../models/edition-enums';
import { crashReports, type EditionFields, look } from '../../edition-record';

/**
 * externalIdRegEx takes four to six digits: '1234' passes, '123' and '1234567' fail. createEdition
 * puts the sentryDsn of the settings into sentry, so none belongs here.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  title: 'Stadtwerke Bramsenwörth',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Bramsenwörth Kundennummer (optional)',
  sentry: crashReports('1.2.44'),
  registerIsEnabled: true,
  registerUrl: '',
  registerMetaText: 'Die RFID-Karte wird nach Registrierung versendet.',
  emailConfirmIsEnabled: true,
  externalIdRegEx: /^\d{4,6}$/,
  dataPrivacyDialogEnabled: true,
  feedbackMailToEmail: 'kundenservice@bramsenwoerth.example',
  enableUseraccountPaymentMethods: false,
});
