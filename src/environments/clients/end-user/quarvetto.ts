/*
 * Builds an end-user edition record from an id, with consents for telephone, e-mail and post and
 * one advertising section.
 */
import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { advertisingSection, channelConsents, consentLead } from '../../templates/consents';

/**
 * consentLead builds the section's subtitle from the company name. The same name is given to
 * creditor, so a renaming has to touch both calls as well as the title.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Quarvetto AG', 'Lindenallee 56, 86995 Espenhagen', 'DE11ZZZ09999990313'),
  title: 'Quarvetto',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Registrierungscode',
  logo: logoPath(id),
  mapCenter: { lat: 48.1754, lng: 10.7593 },
  registerIsEnabled: true,
  agreements: channelConsents('Telefon', 'E-Mail', 'Post'),
  agreementSections: [advertisingSection({ subtitle: consentLead('Quarvetto AG') })],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.quarvetto.example/elektromobilitaet',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
});
