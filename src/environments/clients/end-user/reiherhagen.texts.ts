/*
 * Exports the shared orvantaTexts unchanged, so edits there apply here.
 */
import { orvantaTexts } from '../../families/orvanta-texts';

export default orvantaTexts;
