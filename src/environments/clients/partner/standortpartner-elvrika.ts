import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Elvrika Solar GmbH', 'Schulstraße 10, 06994 Ginstenstedt', 'DE52ZZZ09999990351'),
  ...businessConsents,
  ...closedOperations,
  title: 'Elvrika Partnerportal',
  brandName: 'Elvrika Solar Kundennummer',
  welcomeText: 'Willkommen in der Standortpartner-App von Elvrika Solar',
  mapCenter: { lat: 51.3532, lng: 11.994 },
  registerIsEnabled: true,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: true,
});
