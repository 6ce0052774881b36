/*
 * Passes two reworded strings, for ordering a free card and resetting a password, to everywhere.
 */
import { everywhere } from '../../templates/texts';

export default everywhere({
  'Ich möchte eine RFID-Karte auf meine angegebene Adresse bestellen.':
    'Ja, bitte senden Sie mir eine kostenlose Ladekarte an meine Adresse.',
  'Passwort vergessen?': 'Neues Passwort anfordern',
});
