/*
 * Gives an end-user record with the RFID modes NOT_ON_REGISTRATION for ordering and WITH_PASSWORD
 * for activation.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';

/**
 * Feedback is ENABLED rather than IF_AUTHENTICATED, so it is not tied to a sign-in. logoPath(id)
 * comes after look(id) and wins over a logo set there.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Dorviona Solar GmbH', 'Alte Poststraße 4, 97991 Wieselfurt', 'DE94ZZZ09999990274'),
  title: 'Dorviona Solar',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Dorviona Solar Kundennummer',
  logo: logoPath(id),
  mapCenter: { lat: 49.8308, lng: 9.8842 },
  mapZoomLevel: 10,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'emobil@dorviona.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
