/*
 * Builds an end-user edition record from an id, with a card order during registration and consents
 * for telephone and e-mail.
 */
import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { advertisingSection, companyConsents, termsSection } from '../../templates/consents';

/**
 * externalIdRegEx wants the letters KN in either case, an optional hyphen and exactly eight
 * digits. 'KN-12345678' and 'kn12345678' match, while 'KN-1234567' is one digit short and an empty
 * value fails too.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Skovlundby Energi A/S', 'Havnevej 53, 1099 Skovlundby', 'DK20ZZZ09999990215'),
  title: 'Skovlundby Energi',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Externe Kundennummer',
  logo: logoPath(id),
  mapCenter: { lat: 55.6726, lng: 12.5583 },
  mapZoomLevel: 10,
  registerIsEnabled: true,
  registerCountryDefaultId: 46,
  externalIdRegEx: /^[kK][nN]-?\d{8}$/,
  agreements: companyConsents('Skovlundby Energi A/S', 'Telefon', 'E-Mail'),
  agreementSections: [termsSection(), advertisingSection({ title: 'Opt-Ins' })],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.ladefeld.example/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.ON_REGISTRATION,
  adhocForward: true,
});
