import type { EditionFields } from '../../edition-record';
import { partnerDemo } from '../../families/lumaro-partner-demo';
import { closedOperations } from '../../templates/partner';

export default (): EditionFields => ({
  ...partnerDemo,
  ...closedOperations,
  title: 'Standortpartner Demo',
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
