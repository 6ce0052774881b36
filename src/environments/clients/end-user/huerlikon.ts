/*
 * Builds the settings record of one end-user edition, deriving theme and images from the id passed
 * in and taking creditor data and consent texts from shared helpers.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath } from '../../edition-record';
import { advertisingSection, channelConsents, consentLead } from '../../templates/consents';

/**
 * Asset names have to follow the id: 'abc' gives cssTheme 'theme-abc' and headerLogo
 * 'assets/img/abc.png'. The company name is typed in both creditor and consentLead, so a renaming
 * has to touch both.
 */
export default (id: string): EditionFields => ({
  ...creditor('Elektrizitätswerk Hürlikon AG', 'Talstrasse 16, 6099 Hürlikon'),
  title: 'Elektrizitätswerk Hürlikon',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Hürlikon Kundennummer',
  cssTheme: `theme-${id}`,
  headerLogo: `assets/img/${id}.png`,
  logo: logoPath(id),
  mapCenter: { lat: 47.0492, lng: 8.3073 },
  registerIsEnabled: true,
  registerCountryDefaultId: 190,
  agreements: channelConsents('Telefon', 'E-Mail', 'Post'),
  agreementSections: [advertisingSection({ subtitle: consentLead('Elektrizitätswerk Hürlikon AG') })],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
});
