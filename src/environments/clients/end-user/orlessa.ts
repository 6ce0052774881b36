/*
 * Builds the settings of the Orlessa Mobility edition from its creditor and its own fields. The
 * test edition calls the same function and replaces the title, so a change here reaches it too.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields } from '../../edition-record';
import { advertisingSection, channelConsents, consentLead } from '../../templates/consents';

/**
 * The id feeds cssTheme alone, so the test edition gets a theme name from its own id but the same
 * header logo. The company name stands in both creditor and consentLead; change them together.
 */
export default (id: string): EditionFields => ({
  ...creditor('Orlessa Mobility GmbH & Co. KG', 'Lindenallee 7, 04993 Welmenwerder', 'DE80ZZZ09999990235'),
  title: 'Orlessa Mobility',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: 'assets/img/orlessa.png',
  mapCenter: { lat: 51.2201, lng: 12.3282 },
  mapZoomLevel: 10,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  registerMetaText: 'Nach erfolgreicher Registrierung senden wir Ihnen eine RFID-Karte zu.',
  agreements: channelConsents('E-Mail'),
  agreementSections: [advertisingSection({ subtitle: consentLead('Orlessa Mobility GmbH & Co. KG') })],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.orlessa.example/elektromobilitaet',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'laden@orlessa.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
