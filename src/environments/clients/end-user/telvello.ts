import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { markerColorsWithRoaming, signalPalette } from '../../templates/marker-colors';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Telvello Mobility GmbH & Co. KG', 'Mühlweg 60, 97995 Grellenwinkel', 'DE78ZZZ09999990271'),
  title: 'Telvello Mobility',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Telvello Mobility Kundennummer',
  logo: logoPath(id),
  mapCenter: { lat: 49.7724, lng: 9.9946 },
  mapZoomLevel: 10,
  markerColors: markerColorsWithRoaming({ ...signalPalette, occupied: '#fecb37' }),
  relativeMarkerSize: 1,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'laden@telvello.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
