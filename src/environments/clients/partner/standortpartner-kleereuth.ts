import { FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look, welcomeImagePath } from '../../edition-record';
import { privacySection } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Gemeindewerke Kleereuth GmbH', 'Industriestraße 41, 86996 Kleereuth', 'DE69ZZZ09999990336'),
  ...closedOperations,
  title: 'Kleereuth Standortpartner',
  brandName: 'Gemeindewerke Kleereuth Kundennummer (optional)',
  logo: logoPath(id),
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Herzlich Willkommen bei den Gemeindewerken Kleereuth',
  mapCenter: { lat: 48.2763, lng: 10.8307 },
  relativeMarkerSize: 0.7,
  registerIsEnabled: false,
  agreementSections: [privacySection()],
  faqUrl: '',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
});
