import { everywhere } from '../../templates/texts';

export default everywhere({
  'Ich möchte eine RFID-Karte auf meine angegebene Adresse bestellen.':
    'Ich möchte eine Ladekarte für einmalig 5 Euro an meine Adresse bestellen.',
  transaction_special_fee: 'Nach vier Stunden am Ladepunkt fällt eine Blockiergebühr an.',
});
