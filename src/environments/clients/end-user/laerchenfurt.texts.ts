/*
 * Replaces two German interface phrases, keyed by their standard wording.
 */
import { everywhere } from '../../templates/texts';

export default everywhere({
  Bank: 'Kreditinstitut',
  'Ladesäule akzeptiert': 'So können Sie hier laden',
});
