import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';
import { markerColors } from '../../templates/marker-colors';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Sorvorix Elektro GmbH & Co. KG', 'Schulstraße 50, 04991 Bramsenstedt', 'DE90ZZZ09999990249'),
  title: 'Sorvorix Autostrom',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Sorvorix Elektro Kundennummer (optional)',
  mapCenter: { lat: 51.2718, lng: 12.5805 },
  mapZoomLevel: 10,
  markerColors: markerColors(
    { available: '#a0d4f4', occupied: '#e8342f', other: '#bdbdbc', faulted: '#bdbdbc' },
    { available: '#005136' },
  ),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
});
