/*
 * Builds the settings of the Ladenetz Malvengrund edition, with its own creditor, theme, colors
 * and legend and the shared payment entry in the menu.
 */
import { ClientType, FeedbackMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, logoPath } from '../../edition-record';
import { shortLegend } from '../../templates/legends';
import { markerColors } from '../../templates/marker-colors';
import { paymentEntry } from '../../templates/menu';

/**
 * Theme and both logos follow the id, and the header logo is asked for as jpg. The available color
 * #00965e stands in both arguments of markerColors, so change the two together to keep them equal.
 */
export default (id: string): EditionFields => ({
  ...creditor('Stadtwerke Malvengrund GmbH', 'Mühlweg 31, 04995 Malvengrund', 'DE27ZZZ09999990316'),
  title: 'Ladenetz Malvengrund',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Malvengrund Kundennummer',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath(id, 'jpg'),
  logo: logoPath(id),
  mapCenter: { lat: 51.3363, lng: 12.6053 },
  mapZoomLevel: 10,
  markerColors: markerColors(
    { available: '#00965e', occupied: '#0069b4', other: '#878787', faulted: '#e30613' },
    { available: '#00965e' },
  ),
  relativeMarkerSize: 0.7,
  legendEntrys: shortLegend('MALVENGRUND-LADESÄULE', 'EROAMING-LADESÄULE'),
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'app@malvengrund.example',
  optionalMenuItemsGroup: [paymentEntry],
  adhocForward: true,
});
