import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { crashReports, creditor, type EditionFields, look } from '../../edition-record';
import { termsSection } from '../../templates/consents';
import { markerColors } from '../../templates/marker-colors';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Valdemirla Recarga S.L.', 'Calle Mayor 57, 28099 Valdemirla', ''),
  title: 'Valdemirla Recarga',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Valdemirla Recarga Kundennummer',
  sentry: crashReports('1.1.16'),
  mapCenter: { lat: 40.4175, lng: -3.7006 },
  mapZoomLevel: 10,
  markerColors: markerColors({
    available: '#62a73b',
    occupied: '#0069b4',
    other: '#878787',
    faulted: '#cc202d',
  }),
  registerIsEnabled: true,
  registerCountryDefaultId: 201,
  externalIdRequired: true,
  externalIdRegEx: /^20000\d{7}$/,
  agreementSections: [termsSection()],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
