/*
 * Builds an end-user edition with e-mail consent and separate privacy, terms and advertising
 * sections.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, logoPath } from '../../edition-record';
import { advertisingSection, contactConsents, privacySection, termsSection } from '../../templates/consents';

/**
 * Header logo and logo are both requested as 'jpg' under the same id, so replacing either image
 * with another format means changing its argument too. The sections enter the array as privacy,
 * terms, advertising. andCharge is set to false outright, which leaves no room for a default on
 * that key.
 */
export default (id: string): EditionFields => ({
  ...creditor('Stadtwerke Kerbenreuth GmbH', 'Werkstraße 1, 97999 Kerbenreuth', 'DE10ZZZ09999990428'),
  title: 'Stadtwerke Kerbenreuth',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Kerbenreuth Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath(id, 'jpg'),
  logo: logoPath(id, 'jpg'),
  mapCenter: { lat: 49.8613, lng: 10.2287 },
  registerIsEnabled: true,
  agreements: contactConsents('E-Mail'),
  agreementSections: [privacySection(), termsSection(), advertisingSection()],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  andCharge: false,
});
