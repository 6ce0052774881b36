/*
 * Assembles an end-user edition from look(id), a creditor block and literal settings, with logo
 * and location header resolved from the same id.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, logoPath, look } from '../../edition-record';

/**
 * Later keys win in an object literal: creditor replaces equal keys from look, and the literals
 * replace equal keys from both. Moving a spread to the end would let it overwrite the settings
 * written here.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Ibsenbrück GmbH', 'Am Umspannwerk 42, 94998 Ibsenbrück', 'DE22ZZZ09999990212'),
  title: 'Stadtwerke Ibsenbrück',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Ibsenbrück Kundennummer',
  logo: logoPath(id),
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 48.4071, lng: 13.3095 },
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: false,
  registerTelephoneIsEnabled: false,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.ibsenbrueck.example/hilfe',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'app@ibsenbrueck.example',
  orderRfidIsEnabled: OrderRfidMode.ALWAYS,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
