/*
 * Adds the one-off price of 10 Euro to the card order wording.
 */
import { everywhere } from '../../templates/texts';

export default everywhere({
  'Ich möchte eine RFID-Karte auf meine angegebene Adresse bestellen.':
    'Ich möchte eine RFID-Karte auf meine angegebene Adresse bestellen für einmalig 10 Euro.',
});
