/*
 * Passes two reworded strings, for bank and consent, to everywhere.
 */
import { everywhere } from '../../templates/texts';

export default everywhere({
  Bank: 'Kreditinstitut',
  'Alle akzeptieren': 'Allem zustimmen',
});
