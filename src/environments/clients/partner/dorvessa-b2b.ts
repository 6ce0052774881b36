/*
 * Builds the fields of a site partner edition with self-registration and feedback switched off.
 * Visitors are given an FAQ address, and no feedback mail address is set here.
 */
import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, welcomeImagePath } from '../../edition-record';
import { privacySection } from '../../templates/consents';
import { sitePartner } from '../../templates/partner';

/**
 * The theme is a fixed name, whereas the header logo and welcome image follow id. Renaming the
 * edition therefore moves the two image paths but leaves the stylesheet class as it is.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Dorvessa Charge GmbH', 'Industriestraße 52, 41997 Grellenkirch', 'DE59ZZZ09999990419'),
  title: 'Dorvessa Standortpartner',
  brandName: 'Dorvessa Charge Kundennummer',
  cssTheme: 'theme-dorvessa-portal',
  headerLogo: headerLogoPath(id),
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Willkommen bei der Dorvessa-Standortpartnerapp!',
  mapCenter: { lat: 51.1938, lng: 6.692 },
  mapZoomLevel: 9,
  relativeMarkerSize: 0.7,
  registerIsEnabled: false,
  emailConfirmIsEnabled: false,
  agreementSections: [privacySection()],
  faqUrl: 'https://www.dorvessa.example/faq',
  feedbackIsEnabled: FeedbackMode.DISABLED,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: false,
});
