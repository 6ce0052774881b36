import { everywhere } from '../../templates/texts';

export default everywhere({
  Bank: 'Kreditinstitut',
  'E-Mail bestätigen': 'E-Mail-Adresse bestätigen',
});
