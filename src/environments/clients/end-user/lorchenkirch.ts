/*
 * Builds an end-user edition with e-mail offer consent and separate privacy, terms and advertising
 * sections.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, logoPath } from '../../edition-record';
import { advertisingSection, offerConsents, privacySection, termsSection } from '../../templates/consents';

/**
 * Both logos are requested as 'jpg' under the id, so a change of image format has to be made in
 * both calls. With id 'abc' the theme is 'theme-abc'. The consents come from offerConsents and the
 * sections from their own helpers, so a new channel is added in the first and a new section in the
 * array.
 */
export default (id: string): EditionFields => ({
  ...creditor('Stadtwerke Lorchenkirch GmbH', 'Alte Poststraße 31, 04993 Lorchenkirch', 'DE09ZZZ09999990252'),
  title: 'Stadtwerke Lorchenkirch',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Lorchenkirch Kundennummer',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath(id, 'jpg'),
  logo: logoPath(id, 'jpg'),
  mapCenter: { lat: 51.2367, lng: 12.722 },
  registerIsEnabled: true,
  agreements: offerConsents('E-Mail'),
  agreementSections: [privacySection(), termsSection(), advertisingSection()],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  andCharge: false,
});
