import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, logoPath } from '../../edition-record';
import { markerColors } from '../../templates/marker-colors';

export default (id: string): EditionFields => ({
  ...creditor('E-Werk Gamsleithen GmbH', 'Lindenallee 41, 4099 Gamsleithen', 'AT33ZZZ09999990272'),
  title: 'E-Werk Gamsleithen',
  clientType: ClientType.ENDNUTZER,
  brandName: 'E-Werk Gamsleithen Kundennummer (optional)',
  cssTheme: 'theme-gamsleithen-emobil',
  headerLogo: headerLogoPath(id),
  logo: logoPath(id),
  mapCenter: { lat: 48.3016, lng: 14.2895 },
  mapZoomLevel: 10,
  markerColors: markerColors({
    available: '#52ae32',
    occupied: '#00549f',
    other: '#be1e3c',
    faulted: '#be1e3c',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 163,
  externalIdRegEx: /^(\d{2,6}\/\d{4,6})$|^\d{2,6}$/,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.DISABLED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
});
