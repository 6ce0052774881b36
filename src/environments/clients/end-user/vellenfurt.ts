import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields } from '../../edition-record';
import { markerColors, signalPalette } from '../../templates/marker-colors';

export default (id: string): EditionFields => ({
  ...creditor('Stadtwerke Vellenfurt GmbH', 'Industriestraße 20, 97994 Vellenfurt', ''),
  title: 'Stadtwerke Vellenfurt',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Vellenfurt Kundennummer',
  cssTheme: `theme-${id}`,
  mapCenter: { lat: 49.8616, lng: 9.9489 },
  markerColors: markerColors({ ...signalPalette, occupied: '#0078be' }),
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.vellenfurt.example/hilfe',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'app@vellenfurt.example',
  orderRfidIsEnabled: OrderRfidMode.ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
