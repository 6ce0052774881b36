/*
 * Builds an end-user record with a fixed theme name, its own marker colours and a checked external
 * id.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, logoPath } from '../../edition-record';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

/**
 * The external id may be empty, or two word characters, three digits and one more word character:
 * 'XY456Z' passes, 'XY45Z' does not. Both alternatives need their own anchors, or a longer text
 * that contains such a run would pass. markerColorsWithRoaming gets no second set here, so these
 * four colours are all it is given.
 */
export default (id: string): EditionFields => ({
  ...creditor(
    'Energieversorgung Dinkelbrück GmbH',
    'Am Wasserturm 9, 97999 Dinkelbrück',
    'DE06ZZZ09999990306',
  ),
  title: 'Ladenetz Dinkelbrück',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Externe Kundennummer',
  cssTheme: 'theme-dinkelbrueck-emobil',
  headerLogo: headerLogoPath(id),
  logo: logoPath(id),
  mapCenter: { lat: 49.9746, lng: 9.9755 },
  mapZoomLevel: 10,
  markerColors: markerColorsWithRoaming({
    available: '#26996b',
    occupied: '#3c82d2',
    other: '#707880',
    faulted: '#e63946',
  }),
  registerIsEnabled: true,
  externalIdRegEx: /^$|^\w{2}\d{3}\w{1}$/,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'kundenservice@dinkelbrueck.example',
  orderRfidIsEnabled: OrderRfidMode.ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
});
