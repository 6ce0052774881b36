import { OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';
import { tavek } from '../../families/tavek';

export default (id: string): EditionFields => ({
  ...tavek,
  ...look(id),
  ...creditor('Tavek Groothandel B.V.', 'Handelskade 12, 5999 XA Tavendaal', 'NL47ZZZ999999990000'),
  title: 'Tavek Standortpartner',
  welcomeText: ['Willkommen bei der Tavek-Standortpartnerapp!'],
  emailConfirmIsEnabled: true,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  feedbackMailToEmail: 'standortpartner@tavek.example',
});
