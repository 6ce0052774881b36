/*
 * Adapts the family record with its own creditor, images and feedback address.
 */
import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, locationHeaderPath } from '../../edition-record';
import { dravona } from '../../families/dravona';

/**
 * No agreements are given, so they are left to the family record. Both RFID modes are DISABLED,
 * but they belong to separate enums and have to be set one by one.
 */
export default (id: string): EditionFields => ({
  ...dravona,
  ...creditor('Dravona GmbH', 'Rathausplatz 55, 06990 Heftenroda', 'DE61ZZZ09999990189'),
  title: 'Dravona Werk Süd',
  brandName: 'Kundennummer (optional)',
  headerLogo: headerLogoPath(id),
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 51.2317, lng: 12.7178 },
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'laden@dravona.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  andCharge: true,
});
