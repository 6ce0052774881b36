import { ActivateRfidMode, FeedbackMode } from '../../../models/edition-enums';
import { type EditionFields, headerLogoPath, logoPath } from '../../edition-record';
import {
  advertisingSection,
  businessSection,
  contactConsents,
  privacySection,
} from '../../templates/consents';
import { markerColors, signalPalette } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...closedOperations,
  title: 'Quittenbrück Standortpartner',
  brandName: 'Personalnummer',
  cssTheme: 'theme-sp-quittenbrueck',
  headerLogo: headerLogoPath(id),
  logo: logoPath(id),
  welcomeText: 'Willkommen bei der Quittenbrück-Standortpartnerapp!',
  mapCenter: { lat: 48.0436, lng: 10.8767 },
  markerColors: markerColors(signalPalette),
  registerIsEnabled: false,
  emailConfirmIsEnabled: false,
  agreements: contactConsents('Telefon', 'E-Mail', 'Post'),
  agreementSections: [privacySection(), businessSection(), advertisingSection()],
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'standortpartner@quittenbrueck.example',
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
