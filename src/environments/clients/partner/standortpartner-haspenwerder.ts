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
  title: 'Haspenwerder Partnerportal',
  brandName: 'Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath(id, 'jpg'),
  welcomeText: 'Herzlich Willkommen bei der Energieversorgung Haspenwerder',
  mapCenter: { lat: 48.5234, lng: 13.3219 },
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
