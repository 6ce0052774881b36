/*
 * Builds an end-user edition record from an id, with consents for three contact channels and a
 * payment entry in the menu. Fixed fields are laid over look(id) and the creditor details.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';
import { advertisingSection, companyConsents } from '../../templates/consents';
import { paymentEntry } from '../../templates/menu';

/**
 * paymentEntry is put into a new array but is itself the imported object, not a copy. Changing it
 * through this record would change it for every other user of that entry.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Energie Ramsenroda GmbH', 'Am Umspannwerk 38, 94997 Ramsenroda', 'DE33ZZZ09999990208'),
  title: 'Energie Ramsenroda',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Energie Ramsenroda Kundennummer (optional)',
  mapCenter: { lat: 48.5695, lng: 13.4489 },
  mapZoomLevel: 10,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: false,
  registerTelephoneIsEnabled: false,
  agreements: companyConsents('Energie Ramsenroda GmbH', 'Telefon', 'E-Mail', 'Post'),
  agreementSections: [advertisingSection()],
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'emobil@ramsenroda.example',
  optionalMenuItemsGroup: [paymentEntry],
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
});
