import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, welcomeImagePath } from '../../edition-record';
import {
  businessConfirmation,
  businessSection,
  privacyAcceptance,
  termsSection,
} from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Stadtwerke Dinkelmoos GmbH', 'Ringstraße 44, 97991 Dinkelmoos'),
  ...closedOperations,
  title: 'Stadtwerke Dinkelmoos Partner',
  brandName: 'Stadtwerke Dinkelmoos Kundennummer (optional)',
  cssTheme: 'theme-sp-dinkelmoos',
  headerLogo: headerLogoPath(id),
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Willkommen in der Standortpartner-App der Stadtwerke Dinkelmoos',
  mapCenter: { lat: 49.7454, lng: 10.1649 },
  registerIsEnabled: true,
  agreements: [
    businessConfirmation,
    { ...privacyAcceptance, text: 'Ich stimme der aktuell gültigen Datenschutzerklärung zu' },
  ],
  agreementSections: [termsSection(), businessSection()],
  faqUrl: 'https://www.dinkelmoos.example/hilfe',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
});
