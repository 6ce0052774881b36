/*
 * Builds an end-user edition record from an id, setting theme, primary colour and header logo
 * itself instead of calling look. Its markers use signalPalette, which other editions share, so a
 * change to that palette is not local to this one.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath } from '../../edition-record';
import { markerColors, signalPalette } from '../../templates/marker-colors';

/**
 * Ordering and activating RFID cards are separate settings: ordering is disabled, while activation
 * works with a password.
 */
export default (id: string): EditionFields => ({
  ...creditor(
    'Energieversorgung Oberes Quelltal GmbH',
    'Wehrstraße 14, 04996 Quellbrunn',
    'DE79ZZZ09999999904',
  ),
  title: 'Quellbrunn E-Mobil',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Quellbrunn - Vertragskontonummer',
  cssTheme: `theme-${id}`,
  primaryColor: '#0081a1',
  headerLogo: headerLogoPath(id, 'jpg'),
  mapCenter: { lat: 51.482714, lng: 11.969823 },
  mapZoomLevel: 15,
  relativeMarkerSize: 0.8,
  markerColors: markerColors(signalPalette),
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: true,
  registerTelephoneIsEnabled: false,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'e-mobil@quellbrunn.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
