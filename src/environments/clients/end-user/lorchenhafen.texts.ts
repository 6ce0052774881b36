/*
 * Replaces two German interface phrases, keyed by their standard wording.
 */
import { everywhere } from '../../templates/texts';

export default everywhere({
  'Externe Kundennummer': 'Stromkundennummer',
  Zahlungsmittel: 'Bezahlen',
});
