import { FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, headerLogoPath } from '../../edition-record';
import {
  advertisingSection,
  businessConfirmation,
  contactConsents,
  privacyAcceptance,
  privacySection,
} from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...closedOperations,
  title: 'Stadtwerke Iltisgrund Partner',
  brandName: 'Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath(id, 'jpg'),
  welcomeText: 'Herzlich Willkommen bei den Stadtwerken Iltisgrund!',
  mapCenter: { lat: 51.0976, lng: 6.8469 },
  relativeMarkerSize: 1,
  registerIsEnabled: false,
  agreements: [
    businessConfirmation,
    { ...privacyAcceptance, text: 'Ich stimme der aktuell gültigen Datenschutzerklärung zu' },
    ...contactConsents('Telefon', 'E-Mail'),
  ],
  agreementSections: [privacySection('Privacy Policy'), advertisingSection()],
  faqUrl: '',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
});
