import { OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';
import { tavek } from '../../families/tavek';

export default (id: string): EditionFields => ({
  ...tavek,
  ...look(id),
  ...creditor('Demo B.V.', 'Demostreet 1, 12345 Demotown, Netherlands', 'NL123456789'),
  title: 'Tavek Demo',
  welcomeText: ['Welcome to the Tavek Demo App'],
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
});
