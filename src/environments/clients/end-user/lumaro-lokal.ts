/*
 * Builds the settings of the Lumaro Lokal edition from the sample creditor and its own fields,
 * with no id because the logo name is fixed.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { crashReports, type EditionFields, headerLogoPath } from '../../edition-record';
import { sampleCreditor } from '../../templates/sample-creditor';

/**
 * The plate pattern wants one to three capitals or umlauts, a space, one or two capitals, a space,
 * one to four digits and an optional E. The placeholder fits as DEV, LM, 420, E; a hyphen after
 * DEV would not match.
 */
export default (): EditionFields => ({
  ...sampleCreditor,
  title: 'Lumaro Lokal',
  clientType: ClientType.ENDNUTZER,
  brandName: 'lumaro Kundennummer',
  sentry: crashReports('1.1.16'),
  headerLogo: headerLogoPath('lumaro'),
  welcomeText: ['Willkommen bei Lumaro Lokal!'],
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  registerDayOfBirthIsEnabled: true,
  registerTelephoneIsEnabled: true,
  licensePlatePlaceholder: 'DEV LM 420E',
  licensePlateRegExp: /^[A-ZÄÖÜ]{1,3} [A-Z]{1,2} [0-9]{1,4}E?$/,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://support.lumaro.example/faq',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'demo@lumaro.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  descriptionActivateRfid:
    'Den Aufdruck des Zugriffsschlüssels, sowie das Passwort, finden Sie in dem an Ihnen zugesendeten Brief.',
});
