/*
 * Supplies an end-user record with feedback enabled and a mail address for it.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';

/**
 * No logo follows the spreads, so one can come only from them or from the changes handed to
 * createEdition. The feedback and RFID fields take enum modes rather than booleans, despite their
 * names.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Auerwinkel GmbH', 'Hauptstraße 8, 04993 Auerwinkel', 'DE26ZZZ09999990237'),
  title: 'Ladenetz Auerwinkel',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Auerwinkel Kundennummer',
  mapCenter: { lat: 51.2738, lng: 12.3631 },
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.auerwinkel.example/elektromobilitaet',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'emobil@auerwinkel.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
});
