/*
 * App uses the family's App texts, WebApp the plain wordings.
 */
import { orvantaTexts, orvantaWordings } from '../../families/orvanta-texts';

export default { App: orvantaTexts.App, WebApp: orvantaWordings };
