/*
 * Combines look, creditor data and literal settings into a plain end-user edition.
 */
import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';

/**
 * The id reaches the record through look and logoPath alone. The literals follow the spreads, so
 * they win wherever a key occurs twice.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Kelvetto Energie GmbH', 'Am Umspannwerk 3, 86996 Nesselstedt', 'DE25ZZZ09999990255'),
  title: 'Kelvetto Energie',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  logo: logoPath(id),
  mapCenter: { lat: 48.4582, lng: 11.1274 },
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
});
