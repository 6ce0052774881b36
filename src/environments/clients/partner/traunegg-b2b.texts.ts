/*
 * Pairs four German terms with this client's own wording through everywhere.
 */
import { everywhere } from '../../templates/texts';

export default everywhere({
  'USt-ID': 'UID-Nummer',
  Kontoinhaber: 'Kontowortlaut',
  'ChargeBox Identity': 'ChargeBox-ID',
  Bank: 'Kreditinstitut',
});
