/*
 * Swaps two banking and account terms for this edition's wording.
 */
import { everywhere } from '../../templates/texts';

export default everywhere({
  Bank: 'Kreditinstitut',
  Nutzerkonto: 'Mein Konto',
});
