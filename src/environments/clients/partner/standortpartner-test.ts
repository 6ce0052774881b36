import { OrderRfidMode } from '../../../models/edition-enums';
import type { EditionFields } from '../../edition-record';
import { brivoGreeting, brivoLook } from '../../families/brivo';
import { invoicesEntry } from '../../templates/menu';
import { openOperations } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...brivoLook,
  ...openOperations,
  title: 'Standortpartner Test',
  cssTheme: `theme-${id}`,
  welcomeText: [brivoGreeting.join(', ')],
  passwordForgottenIsEnabled: true,
  vatDeleteSpaces: true,
  feedbackMailToEmail: 'demo@lumaro.example',
  optionalMenuItemsGroup: [invoicesEntry],
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  lppProductPrefix: 'KVR',
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
  lppTariffIsRequiredForValidation: true,
});
