import type { ClientTexts } from '../../models/client-edition';

/** The same wordings in the installed app and in a browser. */
export const everywhere = (texts: ClientTexts['App']): ClientTexts => ({ App: texts, WebApp: texts });
