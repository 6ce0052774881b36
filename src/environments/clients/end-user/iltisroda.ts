/*
 * Describes one end-user edition whose theme and images hang on the id and whose consents name the
 * company for two contact channels.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, locationHeaderPath } from '../../edition-record';
import { companyConsents } from '../../templates/consents';

/**
 * With id 'abc' the theme is 'theme-abc', and both image helpers look for that same id. The header
 * logo is requested as 'jpg'; the location header passes no format and leaves it to its helper.
 * The company name given to companyConsents has to stay equal to the one in creditor.
 */
export default (id: string): EditionFields => ({
  ...creditor('Gemeindewerke Iltisroda AG', 'Industriestraße 29, 51998 Iltisroda', 'DE64ZZZ09999990329'),
  title: 'Gemeindewerke Iltisroda',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath(id, 'jpg'),
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 51.0389, lng: 6.9914 },
  mapZoomLevel: 10,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  agreements: companyConsents('Gemeindewerke Iltisroda AG', 'Telefon', 'E-Mail'),
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.iltisroda.example/elektromobilitaet',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'laden@iltisroda.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  andCharge: true,
  adhocForward: true,
});
