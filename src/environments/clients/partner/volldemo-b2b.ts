/*
 * Layers a few demo settings over partnerDemo and openOperations.
 */
import type { EditionFields } from '../../edition-record';
import { partnerDemo } from '../../families/lumaro-partner-demo';
import { openOperations } from '../../templates/partner';

/**
 * Takes no id, as no path here is named after it; openOperations wins over partnerDemo.
 */
export default (): EditionFields => ({
  ...partnerDemo,
  ...openOperations,
  title: 'Standortpartner Volldemo',
  lppProductPrefix: 'Mara',
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: false,
  lppEnableRegisterAsPrivate: true,
  lppTariffIsRequiredForValidation: false,
});
