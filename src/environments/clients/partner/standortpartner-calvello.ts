import { FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { crashReports, creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Calvello Elektro GmbH', 'Hauptstraße 59, 06993 Ramsenfurt', 'DE96ZZZ09999990335'),
  ...businessConsents,
  ...closedOperations,
  title: 'Calvello Partnerportal',
  brandName: 'Kundennummer (optional)',
  sentry: crashReports('1.2.44'),
  logo: logoPath(id),
  welcomeText: [],
  mapCenter: { lat: 51.4846, lng: 11.9627 },
  registerIsEnabled: false,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  lppDisableTicketMenu: false,
});
