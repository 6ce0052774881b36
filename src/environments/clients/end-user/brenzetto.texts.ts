/*
 * Replaces two wordings through everywhere, the helper that other texts files share.
 */
import { everywhere } from '../../templates/texts';

export default everywhere({
  Bank: 'Kreditinstitut',
  Energiemenge: 'Geladene Energie',
});
