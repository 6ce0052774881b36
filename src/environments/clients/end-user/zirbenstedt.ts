/*
 * Builds an edition record from look(id), creditor data and own fields, including a crash report
 * setting and a rule for customer numbers.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { crashReports, creditor, type EditionFields, logoPath, look } from '../../edition-record';

/**
 * externalIdRegEx takes four to six digits and nothing else: 1234 and 123456 match, 123 and
 * 1234567 do not. The anchors are needed, or longer input containing such a run would pass.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Zirbenstedt GmbH', 'Hauptstraße 52, 50996 Zirbenstedt', 'DE27ZZZ09999990219'),
  title: 'Stadtwerke Zirbenstedt',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  sentry: crashReports('1.2.30'),
  logo: logoPath(id),
  mapCenter: { lat: 50.9575, lng: 6.6379 },
  mapZoomLevel: 10,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  externalIdRegEx: /^\d{4,6}$/,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'laden@zirbenstedt.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
