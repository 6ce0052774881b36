import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  crashReports,
  creditor,
  type EditionFields,
  locationHeaderPath,
  logoPath,
  look,
} from '../../edition-record';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Vellenkirch GmbH', 'Werkstraße 39, 97999 Vellenkirch', 'DE54ZZZ09999990315'),
  title: 'Vellenkirch Autostrom',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Vellenkirch Stromkundennummer',
  sentry: crashReports('1.3.760'),
  logo: logoPath(id),
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 49.7818, lng: 9.8847 },
  mapZoomLevel: 10,
  relativeMarkerSize: 1,
  registerIsEnabled: true,
  externalIdRegEx: /^8\d{11}$/,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'kundenservice@vellenkirch.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  adhocForward: true,
});
