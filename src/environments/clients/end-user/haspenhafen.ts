import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Überlandwerk Haspenhafen GmbH', 'Schulstraße 44, 04999 Haspenhafen', 'DE47ZZZ09999990247'),
  title: 'Haspenhafen mobil',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Haspenhafen Kundennummer (optional)',
  logo: logoPath(id),
  mapCenter: { lat: 51.2792, lng: 12.5903 },
  markerColors: markerColorsWithRoaming({
    available: '#97ba7d',
    occupied: '#8a3f55',
    other: '#42a496',
    faulted: '#d8a200',
  }),
  relativeMarkerSize: 1,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.haspenhafen.example/hilfe',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'service@haspenhafen.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
