/*
 * Rewords two texts; token is a bare key, not a German wording.
 */
import { everywhere } from '../../templates/texts';

export default everywhere({
  'Externe Kundennummer': 'Stromkundennummer',
  token: 'Kreditkarte oder Debitkarte',
});
