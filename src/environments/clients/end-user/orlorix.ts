/*
 * Creates an end-user edition record by merging look(id) and the creditor details with fixed
 * settings. It passes no marker colours of its own.
 */
import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';

/**
 * primaryColor stands after both spreads, so this value holds even if look(id) returns one too.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Orlorix Mobility GmbH', 'Bahnhofstraße 25, 04996 Stieglenroda', 'DE49ZZZ09999990211'),
  title: 'Orlorix Mobility',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Orlorix Mobility Kundennummer (optional)',
  primaryColor: '#3aaa35',
  logo: logoPath(id),
  mapCenter: { lat: 51.3373, lng: 12.368 },
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'emobil@orlorix.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
});
