import {
  ActivateRfidMode,
  ClientType,
  FeedbackMode,
  KestoType,
  OrderRfidMode,
} from '../../../models/edition-enums';
import { crashReports, creditor, type EditionFields, locationHeaderPath, look } from '../../edition-record';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Terqona GmbH & Co. KG', 'Ringstraße 34, 04990 Trappenroda', 'DE94ZZZ09999990177'),
  title: 'Terqona Arbeitnehmer',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Terqona Kundennummer',
  sentry: crashReports('1.2.44'),
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 51.2736, lng: 12.5907 },
  mapZoomLevel: 10,
  relativeMarkerSize: 1,
  registerIsEnabled: false,
  registerCountryDefaultId: 48,
  registerDayOfBirthIsEnabled: true,
  registerTelephoneIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'flotte@terqona.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  adhocForward: true,
  kestoType: KestoType.EMPLOYEE_ONLY,
});
