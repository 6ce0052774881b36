import type { EditionFields } from '../../edition-record';
import original from './orlessa';

/** A copy for tests. */
export default (id: string): EditionFields => ({ ...original(id), title: 'Orlessa Mobility (Test)' });
