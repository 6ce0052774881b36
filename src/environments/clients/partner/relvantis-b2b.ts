import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look, welcomeImagePath } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Relvantis Elektro GmbH', 'Werkstraße 30, 86997 Faltenroda', 'DE07ZZZ09999990385'),
  ...businessConsents,
  ...closedOperations,
  title: 'Relvantis Standortpartner',
  brandName: 'Kundennummer (optional)',
  primaryColor: '#3ca433',
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Willkommen bei der Relvantis-Standortpartnerapp!',
  mapCenter: { lat: 48.049, lng: 10.8795 },
  relativeMarkerSize: 0.7,
  registerIsEnabled: false,
  emailConfirmIsEnabled: true,
  faqUrl: 'https://www.relvantis.example/hilfe',
  feedbackMailToEmail: 'partner@relvantis.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: false,
});
