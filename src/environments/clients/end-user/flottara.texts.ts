import { everywhere } from '../../templates/texts';

export default everywhere({
  Bank: 'Kreditinstitut',
  Zahlungsmittel: 'Bezahlen',
});
