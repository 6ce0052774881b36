/*
 * Builds the settings of the Lumaro Test edition from the sample creditor and its own fields,
 * setting logos and location header directly instead of through look.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  crashReports,
  type EditionFields,
  headerLogoPath,
  locationHeaderPath,
  logoPath,
} from '../../edition-record';
import {
  advertisingSection,
  channelConsents,
  consentLead,
  termsSection,
  trialAgreement,
} from '../../templates/consents';
import { sampleCreditor } from '../../templates/sample-creditor';

/**
 * Both logos are tied to 'lumaro', while the location header path follows the id. Card orders are
 * set to NOT_ON_REGISTRATION and activation asks for a password, so the two RFID modes are chosen
 * independently of each other.
 */
export default (id: string): EditionFields => ({
  ...sampleCreditor,
  title: 'Lumaro Test',
  clientType: ClientType.ENDNUTZER,
  brandName: 'lumaro Kundennummer',
  sentry: crashReports('1.1.16'),
  headerLogo: headerLogoPath('lumaro'),
  logo: logoPath('lumaro'),
  welcomeText: ['Willkommen bei Lumaro Test!'],
  locationHeader: locationHeaderPath(id),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  agreements: [...channelConsents('Telefon', 'E-Mail'), trialAgreement],
  agreementSections: [termsSection(), advertisingSection({ subtitle: consentLead('Muster GmbH') })],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'demo@lumaro.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
