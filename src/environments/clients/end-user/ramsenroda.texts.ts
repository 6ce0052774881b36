/*
 * Passes two reworded German strings to everywhere, keyed by the usual text.
 */
import { everywhere } from '../../templates/texts';

export default everywhere({
  'Diese Ladestation ist aktuell leider nicht verfügbar':
    'Dieser Ladepunkt ist gerade belegt oder außer Betrieb.',
  Fehleranalyse: 'Fehlerberichte senden',
});
