import type { EditionFields } from '../../edition-record';
import original from './yssenzell';

/** A copy for tests. */
export default (id: string): EditionFields => ({ ...original(id), title: 'Stadtwerke Yssenzell (Test)' });
