import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Gerstenbrück GmbH', 'Gaswerkstraße 54, 04993 Gerstenbrück', 'DE26ZZZ09999990431'),
  title: 'Stadtwerke Gerstenbrück',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Gerstenbrück Stromkundennummer',
  logo: logoPath(id),
  mapCenter: { lat: 51.2776, lng: 12.5794 },
  mapZoomLevel: 10,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'laden@gerstenbrueck.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
