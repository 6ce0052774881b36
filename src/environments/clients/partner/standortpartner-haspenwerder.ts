import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, headerLogoPath } from '../../edition-record';
import {
  advertisingSection,
  businessConfirmation,
  contactConsents,
  privacyAcceptance,
  privacySection,
} from '../../templates/consents';
import { closedOperations } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...closedOperations,
  title: 'Haspenwerder Partnerportal',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath(id, 'jpg'),
  welcomeText: 'Herzlich Willkommen bei der Energieversorgung Haspenwerder',
  mapCenter: { lat: 48.5234, lng: 13.3219 },
  relativeMarkerSize: 1,
  registerIsEnabled: false,
  registerCountryDefaultId: 48,
  agreements: [
    businessConfirmation,
    { ...privacyAcceptance, text: 'Ich stimme der aktuell gültigen Datenschutzerklärung zu' },
    ...contactConsents('Telefon', 'E-Mail'),
  ],
  agreementSections: [privacySection('Privacy Policy'), advertisingSection()],
  dataPrivacyDialogEnabled: true,
  faqUrl: '',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
});
