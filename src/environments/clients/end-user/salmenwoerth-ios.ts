import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import type { EditionFields } from '../../edition-record';
import original from './salmenwoerth';

/** The same app for the iOS store. */
export default (id: string): EditionFields => ({
  ...original(id),
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
});
