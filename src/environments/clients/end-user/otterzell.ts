/*
 * Builds an end-user edition record in which the theme, both logos and the location header all
 * follow from the id, without a call to look. Registration is switched off.
 */
import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, logoPath } from '../../edition-record';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

/**
 * With the id 'otterzell', cssTheme becomes 'theme-otterzell' and headerLogo
 * 'assets/img/otterzell.png', so image and theme names have to follow the id. The marker helper
 * gets one palette and no second one.
 */
export default (id: string): EditionFields => ({
  ...creditor('Stadtwerke Otterzell GmbH', 'Ringstraße 49, 40997 Otterzell', 'DE70ZZZ09999990318'),
  title: 'Stadtwerke Otterzell',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Taxi-Lizenznummer',
  cssTheme: `theme-${id}`,
  headerLogo: `assets/img/${id}.png`,
  logo: logoPath(id),
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 51.1096, lng: 6.9548 },
  mapZoomLevel: 12,
  markerColors: markerColorsWithRoaming({
    available: '#008d4c',
    occupied: '#1f78c8',
    other: '#d64541',
    faulted: '#d64541',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: false,
  registerDayOfBirthIsEnabled: false,
  registerTelephoneIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  andCharge: true,
});
