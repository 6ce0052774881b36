import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { MarkerCarIcon } from '../../../models/marker-svg';
import {
  creditor,
  type EditionFields,
  headerLogoPath,
  locationHeaderPath,
  logoPath,
} from '../../edition-record';

export default (id: string): EditionFields => ({
  ...creditor('Dravona GmbH', 'Rathausplatz 55, 06990 Heftenroda', 'DE61ZZZ09999990189'),
  title: 'Dravona Werk Süd',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  cssTheme: 'theme-dravona',
  headerLogo: headerLogoPath(id),
  logo: logoPath('dravona'),
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 51.2317, lng: 12.7178 },
  markerCarIcon: MarkerCarIcon.BRANDED_3,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'laden@dravona.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  andCharge: true,
});
