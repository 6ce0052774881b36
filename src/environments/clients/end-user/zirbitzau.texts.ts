/*
 * Replaces two standard charging station messages, passing one set of wordings through everywhere.
 */
import { everywhere } from '../../templates/texts';

export default everywhere({
  'Diese Ladestation ist aktuell leider nicht verfügbar':
    'Dieser Ladepunkt ist gerade belegt oder außer Betrieb.',
  'Die Standorte werden geladen ...': 'Wir suchen Ladestationen für Sie ...',
});
