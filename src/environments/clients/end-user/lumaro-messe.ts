/*
 * Builds the settings of the Lumaro Messe edition, a demo-mode variant with registration on, from
 * the sample creditor and its own fields.
 */
import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, headerLogoPath, locationHeaderPath, logoPath } from '../../edition-record';
import { advertisingSection, companyConsents } from '../../templates/consents';
import { sampleCreditor } from '../../templates/sample-creditor';

/**
 * The id goes into the location header path alone, while both logos are fixed to 'lumaro', so a
 * new id needs a matching header image but no new logos. The company name in companyConsents is
 * typed here and does not follow sampleCreditor.
 */
export default (id: string): EditionFields => ({
  ...sampleCreditor,
  title: 'Lumaro Messe',
  clientType: ClientType.ENDNUTZER,
  brandName: 'lumaro Kundennummer',
  demoMode: true,
  headerLogo: headerLogoPath('lumaro'),
  logo: logoPath('lumaro'),
  welcomeText: [
    'Willkommen bei Lumaro Messe!',
    'Auf der nächsten Seite haben Sie die Möglichkeit, sich mit einem bestehenden Account einzuloggen oder zu registrieren.',
  ],
  locationHeader: locationHeaderPath(id, 'png'),
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  registerDayOfBirthIsEnabled: true,
  registerTelephoneIsEnabled: true,
  agreements: companyConsents('Lumaro GmbH', 'E-Mail'),
  agreementSections: [advertisingSection()],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'demo@lumaro.example',
  orderRfidIsEnabled: OrderRfidMode.ALWAYS,
});
