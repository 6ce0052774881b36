/*
 * Builds an edition record from look(id), creditor data and own fields, with later keys winning.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, look } from '../../edition-record';

/**
 * No map centre is set among the literals, so the record has one only if a spread brings it. The
 * location header path is derived from the id without naming an image format.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Zelvundo Solar GmbH', 'Hauptstraße 50, 86990 Sennenhude', 'DE66ZZZ09999990293'),
  title: 'Zelvundo Solar',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Zelvundo Solar Kundennummer (optional)',
  locationHeader: locationHeaderPath(id),
  relativeMarkerSize: 1,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  registerDayOfBirthIsEnabled: false,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.zelvundo.example/laden/faq',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'laden@zelvundo.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
