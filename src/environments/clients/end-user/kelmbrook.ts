/*
 * Builds an end-user edition with a fixed theme, e-mail consent and a terms section carrying its
 * own title.
 */
import {
  ActivateRfidMode,
  AgreementSectionType,
  ClientType,
  FeedbackMode,
  OrderRfidMode,
} from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath } from '../../edition-record';
import { contactConsents, privacySection } from '../../templates/consents';

/**
 * Unlike the header logo, the theme does not follow the id: any id yields
 * 'theme-kelmbrook-emobil', so a new id changes the image but not the styling. The terms section
 * is a plain object with its type and title, placed before the one from privacySection. Its title
 * repeats the company name from creditor, so a renaming has to touch both.
 */
export default (id: string): EditionFields => ({
  ...creditor('Kelmbrook GmbH', 'Rathausplatz 51, 41999 Melkenkirch'),
  title: 'Kelmbrook Autostrom',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Werksausweisnummer (optional)',
  cssTheme: 'theme-kelmbrook-emobil',
  headerLogo: headerLogoPath(id),
  mapCenter: { lat: 51.1978, lng: 6.693 },
  registerIsEnabled: true,
  agreements: contactConsents('E-Mail'),
  agreementSections: [
    { type: AgreementSectionType.AGB, title: 'Ladebedingungen der Kelmbrook GmbH' },
    privacySection(),
  ],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.kelmbrook.example/elektromobilitaet',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'app@kelmbrook.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
});
