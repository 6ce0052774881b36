/*
 * Passes the Orvanta wordings through everywhere without changes of its own.
 */
import { orvantaWordings } from '../../families/orvanta-texts';
import { everywhere } from '../../templates/texts';

export default everywhere(orvantaWordings);
