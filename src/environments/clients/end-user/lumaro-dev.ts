/*
 * Builds a development edition on sample creditor data, with crash reporting, a trial agreement
 * and extra registration fields.
 */
import { ClientType } from '../../../models/edition-enums';
import { crashReports, type EditionFields, headerLogoPath, locationHeaderPath } from '../../edition-record';
import {
  advertisingSection,
  channelConsents,
  consentLead,
  termsSection,
  trialAgreement,
} from '../../templates/consents';
import { sampleCreditor } from '../../templates/sample-creditor';

/**
 * channelConsents is spread into the array so that its entries and trialAgreement form one flat
 * list; without the dots the consents would sit in a nested array. trialAgreement comes last. The
 * company name in consentLead is typed out and not read from sampleCreditor, so it does not follow
 * changes there. The location header depends on the id, the header logo does not.
 */
export default (id: string): EditionFields => ({
  ...sampleCreditor,
  title: 'Lumaro Entwicklung',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  sentry: crashReports('1.1.16'),
  primaryColor: '#1eb5ea',
  headerLogo: headerLogoPath('lumaro'),
  welcomeText: [
    'Willkommen bei Lumaro Entwicklung!',
    'Auf der nächsten Seite haben Sie die Möglichkeit, sich mit einem bestehenden Account einzuloggen oder zu registrieren.',
  ],
  locationHeader: locationHeaderPath(id),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  registerDayOfBirthIsEnabled: true,
  registerTelephoneIsEnabled: true,
  agreements: [...channelConsents('Telefon', 'E-Mail'), trialAgreement],
  agreementSections: [termsSection(), advertisingSection({ subtitle: consentLead('Muster GmbH') })],
  dataPrivacyDialogEnabled: true,
});
