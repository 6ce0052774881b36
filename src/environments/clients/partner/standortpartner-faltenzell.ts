import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look, welcomeImagePath } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Gemeindewerke Faltenzell GmbH', 'Am Wasserturm 1, 50992 Faltenzell', 'DE51ZZZ09999990369'),
  ...businessConsents,
  ...closedOperations,
  title: 'Faltenzell Partnerportal',
  brandName: 'Registrierungscode',
  welcomeImage: welcomeImagePath(id),
  welcomeText: ['Willkommen bei der Faltenzell-Standortpartnerapp!'],
  registerIsEnabled: true,
  externalIdRegEx: /^$|^\w{2}\d{3}\w{1}$/,
  feedbackMailToEmail: 'service@faltenzell.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
