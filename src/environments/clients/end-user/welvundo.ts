/*
 * Builds an edition record from look(id) plus the client's own settings, without a creditor block.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { crashReports, type EditionFields, look } from '../../edition-record';

/**
 * Because primaryColor comes after the spread, #1eb5ea replaces any primary colour look(id) may
 * return. Feedback is enabled together with its own mail address, so keep the two in step.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  title: 'Welvundo Mobility',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Welvundo Mobility Kundennummer (optional)',
  sentry: crashReports('1.3.710'),
  primaryColor: '#1eb5ea',
  mapCenter: { lat: 48.7315, lng: 13.5922 },
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.welvundo.example/elektromobilitaet',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'app@welvundo.example',
  orderRfidIsEnabled: OrderRfidMode.ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
  adhocForward: true,
});
