import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { MarkerCarIcon } from '../../../models/marker-svg';
import { type EditionFields, headerLogoPath, locationHeaderPath, logoPath } from '../../edition-record';

export default (id: string): EditionFields => ({
  title: 'Dravona Gäste',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Dravona Vertragskonto',
  cssTheme: 'theme-dravona',
  headerLogo: headerLogoPath(id),
  logo: logoPath('dravona'),
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 51.4614, lng: 12.6405 },
  markerCarIcon: MarkerCarIcon.BRANDED_3,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  registerDayOfBirthIsEnabled: true,
  externalIdRequired: false,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'laden@dravona.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
  andCharge: false,
});
