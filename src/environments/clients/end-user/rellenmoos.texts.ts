/*
 * Passes two reworded German strings to everywhere, for an occupied station and the login.
 */
import { everywhere } from '../../templates/texts';

export default everywhere({
  'Diese Ladestation ist aktuell leider nicht verfügbar':
    'Dieser Ladepunkt ist gerade belegt oder außer Betrieb.',
  'Melden Sie sich mit Ihren Zugangsdaten an.': 'Melden Sie sich mit den Zugangsdaten Ihres Ladekontos an.',
});
