/*
 * Builds an end-user record that combines card ordering on registration with a consent per contact
 * channel and two agreement sections.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';
import { advertisingSection, channelConsents, consentLead, termsSection } from '../../templates/consents';

/**
 * The firm's name goes in twice, to creditor and to consentLead, and has to be changed in both.
 * channelConsents receives just the channel, so the name reaches the consents through the subtitle
 * of the advertising section.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Brzezinowo Energia Sp. z o.o.', 'ul. Lipowa 23, 00099 Brzezinowo', 'PL59ZZZ09999990328'),
  title: 'Brzezinowo Energia',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Brzezinowo Energia Kundennummer (optional)',
  mapCenter: { lat: 52.2357, lng: 21.0042 },
  registerIsEnabled: true,
  registerCountryDefaultId: 174,
  registerDayOfBirthIsEnabled: false,
  agreements: channelConsents('E-Mail'),
  agreementSections: [
    termsSection(),
    advertisingSection({ subtitle: consentLead('Brzezinowo Energia Sp. z o.o.') }),
  ],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.brzezinowo.example/hilfe',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
