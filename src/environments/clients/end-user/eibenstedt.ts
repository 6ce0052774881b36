import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, look } from '../../edition-record';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Energie Eibenstedt GmbH', 'Am Wasserturm 24, 04995 Eibenstedt'),
  title: 'Energie Eibenstedt',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Energie Eibenstedt Kundennummer (optional)',
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 51.2808, lng: 12.3761 },
  registerIsEnabled: false,
  externalIdRequired: false,
  dataPrivacyDialogEnabled: true,
  faqUrl: '',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'app@eibenstedt.example',
  orderRfidIsEnabled: OrderRfidMode.ON_REGISTRATION,
  adhocForward: true,
});
