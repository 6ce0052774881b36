/*
 * Rewords German interface labels for the employee edition, keyed by the standard phrase.
 */
import { everywhere } from '../../templates/texts';

export default everywhere({
  'Mein Homecharger': 'Meine Wallbox',
  'Ladevorgänge Homecharger': 'Laden zu Hause',
  'Meine Ladevorgänge': 'Laden unterwegs',
  'RFID-Karte bestellen': 'RFID-Karten bestellen',
});
