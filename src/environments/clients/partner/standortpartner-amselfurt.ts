import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, logoPath, look } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Gemeindewerke Amselfurt GmbH', 'Gaswerkstraße 46, 50990 Amselfurt', 'DE04ZZZ09999990342'),
  ...businessConsents,
  ...closedOperations,
  title: 'Amselfurt Standortpartner',
  brandName: 'Kundennummer (optional)',
  logo: logoPath(id),
  welcomeText: ['Willkommen im Partnerportal der Gemeindewerke Amselfurt'],
  locationHeader: locationHeaderPath(id),
  registerIsEnabled: false,
  faqUrl: 'https://www.amselfurt.example/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.ALWAYS,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
