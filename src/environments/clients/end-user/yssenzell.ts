/*
 * Builds an edition record from creditor data and own fields; the test edition calls the same
 * factory and replaces only the title. Theme and logos are set one by one here.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, logoPath } from '../../edition-record';
import { markerColorsWithRoaming } from '../../templates/marker-colors';
import { invoicesEntry } from '../../templates/menu';

/**
 * Only cssTheme follows the id: called with yssenzell-test it gives theme-yssenzell-test, while
 * both logos keep the name yssenzell and so stay shared. The second palette gives occupied its own
 * colour for roaming, #0089c6 beside the base #d9073a.
 */
export default (id: string): EditionFields => ({
  ...creditor('Stadtwerke Yssenzell GmbH', 'Gewerbering 17, 40993 Yssenzell'),
  title: 'Stadtwerke Yssenzell',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Yssenzell Stromkundennummer',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath('yssenzell'),
  logo: logoPath('yssenzell'),
  mapCenter: { lat: 51.1068, lng: 6.947 },
  mapZoomLevel: 10,
  markerColors: markerColorsWithRoaming(
    { available: '#4eb36e', occupied: '#d9073a', other: '#e67e22', faulted: '#d9073a' },
    { occupied: '#0089c6' },
  ),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.yssenzell.example/elektromobilitaet',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  optionalMenuItemsGroup: [invoicesEntry],
  editAccountIsEnabled: false,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
  andCharge: true,
});
