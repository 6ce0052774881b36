/*
 * Rewords the card order text to name the fee.
 */
import { everywhere } from '../../templates/texts';

/**
 * The key must match the app's text exactly.
 */
export default everywhere({
  'Ich möchte eine RFID-Karte auf meine angegebene Adresse bestellen.':
    'Ich möchte eine Ladekarte für einmalig 5 Euro an meine Adresse bestellen.',
});
