import { OrderRfidMode } from '../../../models/edition-enums';
import type { EditionFields } from '../../edition-record';
import { brivo } from '../../families/brivo';

export default (): EditionFields => ({
  ...brivo,
  title: 'Korvelin Brivo Messe',
  logoSubtitle: 'Messeversion',
  demoMode: true,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
});
