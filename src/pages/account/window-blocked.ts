/*
 * Holds the text for a window that could not be opened.
 */
import { text } from '@core/texts/translator';

export const windowBlocked = text(
  'Das Fenster konnte nicht geöffnet werden. Bitte erlauben Sie Pop-ups für diese Seite oder öffnen Sie es über den Button.',
);
