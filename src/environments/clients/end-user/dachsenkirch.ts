/*
 * Builds an end-user record with a fixed theme name and two location headers, one of them for
 * roaming.
 */
import { ClientType, FeedbackMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, locationHeaderPath } from '../../edition-record';
import { advertisingSection, companyConsents } from '../../templates/consents';

/**
 * cssTheme does not follow the id, but the image paths do: an id of 'abc' asks for the location
 * headers of 'abc' and 'abc-roaming'. A new id thus needs new images but no new theme. creditor
 * and companyConsents are given the same firm name, to be changed in both.
 */
export default (id: string): EditionFields => ({
  ...creditor('Stadtwerke Dachsenkirch GmbH', 'Am Wasserturm 29, 50999 Dachsenkirch'),
  title: 'Stadtwerke Dachsenkirch',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  cssTheme: 'theme-dachsenkirch-emobil',
  headerLogo: headerLogoPath(id),
  locationHeader: locationHeaderPath(id),
  locationHeaderRoaming: locationHeaderPath(`${id}-roaming`),
  mapCenter: { lat: 50.9085, lng: 6.8026 },
  mapZoomLevel: 10,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  agreements: companyConsents('Stadtwerke Dachsenkirch GmbH', 'E-Mail'),
  agreementSections: [advertisingSection()],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.dachsenkirch.example/elektromobilitaet',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
});
