/*
 * Produces an end-user edition with phone and e-mail consents and a customer number that may stay
 * blank.
 */
import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { advertisingSection, contactConsents } from '../../templates/consents';

/**
 * The pattern has two alternatives, blank or exactly nine digits: '123456789' passes and
 * '12345678' fails. Dropping the ^$ branch would reject a blank entry, although the label in
 * brandName calls the number optional.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Irlenried GmbH', 'Industriestraße 48, 04996 Irlenried', ''),
  title: 'Stadtwerke Irlenried',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  logo: logoPath(id),
  mapCenter: { lat: 51.4559, lng: 12.6339 },
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  externalIdRegEx: /^$|^\d{9}$/,
  agreements: contactConsents('Telefon', 'E-Mail'),
  agreementSections: [advertisingSection()],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.irlenried.example/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
});
