/*
 * Builds the end-user edition that the Android store variant re-exports, with marker colours that
 * treat roaming separately.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath } from '../../edition-record';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

/**
 * The header logo name is fixed, so both store variants show one image, while the theme follows
 * the id. In the first palette occupied and faulted share '#d9073a' and look alike by colour. The
 * second argument carries just occupied, as '#0089c6', which sets it apart from that red.
 */
export default (id: string): EditionFields => ({
  ...creditor('Stadtwerke Kormenhafen GmbH', 'Industriestraße 17, 06995 Kormenhafen', 'DE77ZZZ09999990192'),
  title: 'Stadtwerke Kormenhafen',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Kormenhafen Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath('kormenhafen'),
  mapCenter: { lat: 51.6243, lng: 12.3254 },
  mapZoomLevel: 10,
  markerColors: markerColorsWithRoaming(
    { available: '#4eb36e', occupied: '#d9073a', other: '#e67e22', faulted: '#d9073a' },
    { occupied: '#0089c6' },
  ),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.kormenhafen.example/faq',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'kundenservice@kormenhafen.example',
  orderRfidIsEnabled: OrderRfidMode.ALWAYS,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
