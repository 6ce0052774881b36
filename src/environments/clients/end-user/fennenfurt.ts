import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';
import { markerColors } from '../../templates/marker-colors';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Gemeindewerke Fennenfurt GmbH', 'Hafenstraße 51, 50993 Fennenfurt', 'DE95ZZZ09999990256'),
  title: 'Gemeindewerke Fennenfurt',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Fennenfurt Stromkundennummer',
  mapCenter: { lat: 50.8237, lng: 6.9796 },
  mapZoomLevel: 10,
  markerColors: markerColors({
    available: '#52ae32',
    occupied: '#2e5caa',
    other: '#e30613',
    faulted: '#e30613',
  }),
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  dataPrivacyDialogEnabled: true,
  faqUrl: '',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'service@fennenfurt.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
});
