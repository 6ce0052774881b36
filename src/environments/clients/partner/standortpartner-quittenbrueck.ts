import { ActivateRfidMode, ClientType, FeedbackMode } from '../../../models/edition-enums';
import { type EditionFields, headerLogoPath, logoPath } from '../../edition-record';
import {
  advertisingSection,
  businessSection,
  contactConsents,
  privacySection,
} from '../../templates/consents';
import { markerColors, signalPalette } from '../../templates/marker-colors';
import { closedOperations } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...closedOperations,
  title: 'Quittenbrück Standortpartner',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Personalnummer',
  cssTheme: 'theme-sp-quittenbrueck',
  headerLogo: headerLogoPath(id),
  logo: logoPath(id),
  welcomeText: 'Willkommen bei der Quittenbrück-Standortpartnerapp!',
  mapCenter: { lat: 48.0436, lng: 10.8767 },
  mapZoomLevel: 10,
  markerColors: markerColors(signalPalette),
  registerIsEnabled: false,
  registerCountryDefaultId: 48,
  emailConfirmIsEnabled: false,
  agreements: contactConsents('Telefon', 'E-Mail', 'Post'),
  agreementSections: [privacySection(), businessSection(), advertisingSection()],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'standortpartner@quittenbrueck.example',
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
