import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Ulvika Charge GmbH', 'Marktplatz 18, 50992 Flachsenzell', 'DE53ZZZ09999990430'),
  title: 'Ulvika Charge',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Ulvika Charge Stromkundennummer',
  logo: logoPath(id),
  mapCenter: { lat: 50.9987, lng: 6.8058 },
  mapZoomLevel: 10,
  relativeMarkerSize: 0.6,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'app@ulvika.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
});
