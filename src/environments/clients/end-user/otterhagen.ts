/*
 * Builds an end-user edition record without calling look, and sets the theme and header logo
 * directly from the id. An id of 'otterhagen' gives the cssTheme 'theme-otterhagen'.
 */
import { ClientType } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, locationHeaderPath } from '../../edition-record';
import { advertisingSection, companyConsents, termsSection } from '../../templates/consents';

/**
 * The company name is passed to both creditor and companyConsents, so a renaming has to change
 * both for the consent texts to match.
 */
export default (id: string): EditionFields => ({
  ...creditor('Stadtwerke Otterhagen AG', 'Am Umspannwerk 28, 51999 Otterhagen', 'DE64ZZZ09999990232'),
  title: 'Stadtwerke Otterhagen',
  clientType: ClientType.ENDNUTZER,
  brandName: '',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath(id, 'jpg'),
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 51.0278, lng: 6.9785 },
  mapZoomLevel: 15,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  agreements: companyConsents('Stadtwerke Otterhagen AG', 'Telefon', 'E-Mail'),
  agreementSections: [termsSection(), advertisingSection()],
  dataPrivacyDialogEnabled: true,
  feedbackMailToEmail: 'service@otterhagen.example',
});
