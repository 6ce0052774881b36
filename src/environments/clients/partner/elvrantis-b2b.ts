/*
 * Builds the fields of a site partner edition with open registration and feedback limited to
 * signed-in users. Its consent setup pairs a privacy acceptance with sections for terms and
 * business use.
 */
import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, welcomeImagePath } from '../../edition-record';
import { businessSection, privacyAcceptance, termsSection } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

/**
 * The header logo has a fixed name, while theme and welcome image follow id: for id x the theme is
 * theme-x. The agreements and sections given here replace, rather than extend, lists from the
 * spreads.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Elvrantis Solar GmbH', 'Ringstraße 13, 04995 Ollenfurt', 'DE29ZZZ09999990377'),
  ...closedOperations,
  title: 'Elvrantis Partnerportal',
  brandName: 'Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath('elvrantis'),
  welcomeImage: welcomeImagePath(id),
  welcomeText: ['Herzlich Willkommen bei Elvrantis Solar'],
  mapCenter: { lat: 51.3649, lng: 12.7351 },
  relativeMarkerSize: 1,
  registerIsEnabled: true,
  registerTelephoneIsEnabled: true,
  emailConfirmIsEnabled: true,
  agreements: [privacyAcceptance],
  agreementSections: [termsSection(), businessSection()],
  faqUrl: 'https://www.elvrantis.example/laden/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'emobil@elvrantis.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: false,
});
