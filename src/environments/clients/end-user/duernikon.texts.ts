import { everywhere } from '../../templates/texts';

export default everywhere({
  'Externe Kundennummer': 'Kundennummer',
});
