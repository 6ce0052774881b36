import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';
import { markerColorsWithRoaming, signalPalette } from '../../templates/marker-colors';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Energie Elverange S.A.', '8 rue de la Gare, 1099 Elverange', 'LU34ZZZ09999990261'),
  title: 'Energie Elverange',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Energie Elverange Stromkundennummer',
  mapCenter: { lat: 49.6094, lng: 6.1243 },
  mapZoomLevel: 10,
  markerColors: markerColorsWithRoaming({ ...signalPalette, available: '#3ca433' }),
  registerIsEnabled: false,
  registerUrl: '',
  registerCountryDefaultId: 124,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.elverange.example/laden/faq',
  feedbackIsEnabled: FeedbackMode.DISABLED,
  feedbackMailToEmail: 'kundenservice@elverange.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
});
