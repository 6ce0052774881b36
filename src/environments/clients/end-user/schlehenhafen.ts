/*
 * Builds an end-user edition record from an id, with RFID ordering and activation both disabled.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';

/**
 * The title names the charging network while creditor gets the company name, so the two differ and
 * are changed separately.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Schlehenhafen GmbH', 'Werkstraße 54, 97994 Schlehenhafen', 'DE97ZZZ09999990220'),
  title: 'Ladenetz Schlehenhafen',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  mapCenter: { lat: 49.9871, lng: 9.5689 },
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.ladefeld.example/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  andCharge: true,
  adhocForward: true,
});
