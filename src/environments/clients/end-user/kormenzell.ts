/*
 * Adapts the shared tessauVerbund settings to one member utility with its own logo, crash
 * reporting, feedback and RFID options.
 */
import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { crashReports, type EditionFields, locationHeaderPath, logoPath } from '../../edition-record';
import { tessauVerbund } from '../../families/tessau-verbund';

/**
 * The logo belongs to this edition, but the location header uses the family's image, so changing
 * that file affects more than this edition. sentry stands after the spread and replaces an entry
 * from tessauVerbund.
 */
export default (): EditionFields => ({
  ...tessauVerbund,
  title: 'Stadtwerke Kormenzell',
  brandName: 'Tessau Verbund Kundennummer (optional)',
  sentry: crashReports('2.15.2'),
  logo: logoPath('kormenzell'),
  locationHeader: locationHeaderPath('tessau-verbund'),
  mapCenter: { lat: 51.5284, lng: 12.3423 },
  mapZoomLevel: 10,
  faqUrl: 'https://www.tessau-verbund.example/faq',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'laden@tessau-verbund.example',
  orderRfidIsEnabled: OrderRfidMode.ALWAYS,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  reservableIsEnabled: true,
});
