import type { EditionFields } from '../../edition-record';
import original from './orlundo';

/** The same app for the Android store. */
export default (): EditionFields => ({ ...original(), locationHeader: undefined });
