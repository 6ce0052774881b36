/*
 * Rewords two texts; each key must repeat the app's own wording exactly.
 */
import { everywhere } from '../../templates/texts';

export default everywhere({
  'Externe Kundennummer': 'Stromkundennummer',
  'Hinweis zum Datenschutz lesen': 'Datenschutzhinweise lesen',
});
