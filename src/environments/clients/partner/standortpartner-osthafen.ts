import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Hafenwerke GmbH & Co. KG', 'Werkstraße 49, 04992 Reiherzell', 'DE53ZZZ09999990333'),
  ...businessConsents,
  ...closedOperations,
  title: 'Standortpartner Osthafen',
  brandName: 'Hafenwerke Vertragskonto',
  logo: logoPath(id),
  welcomeText: ['Hafenwerke Ladenetz'],
  mapCenter: { lat: 51.2304, lng: 12.7309 },
  registerIsEnabled: true,
  emailConfirmIsEnabled: true,
  faqUrl: 'https://www.hafenwerke.example/elektromobilitaet',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'standortpartner@hafenwerke.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  lppDisableTicketMenu: true,
  lppEnableStartStopTransaction: true,
});
