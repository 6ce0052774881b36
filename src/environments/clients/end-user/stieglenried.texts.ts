import { everywhere } from '../../templates/texts';

export default everywhere({
  'RFID-Karte aktivieren': 'Ladekarte aktivieren',
  'Aufdruck des Zugriffsschlüssel': 'Kartennummer',
  'Passwort des Zugriffsschlüssel': 'PIN der Ladekarte',
});
