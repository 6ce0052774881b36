import { everywhere } from '../../templates/texts';

export default everywhere({
  'Ich möchte eine RFID-Karte auf meine angegebene Adresse bestellen.':
    'Ich möchte eine Ladekarte für einmalig 10 Euro an meine Adresse bestellen.',
  'RFID-Karte bestellen (optional)': 'Ladekarte bestellen (optional)',
});
