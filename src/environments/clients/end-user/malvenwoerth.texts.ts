/*
 * Rewords two card texts for this edition through everywhere.
 */
import { everywhere } from '../../templates/texts';

/**
 * The first replacement contains an HTML link to the price list.
 */
export default everywhere({
  'Die RFID-Karte wird an Ihre Adresse gesendet. Bitte überprüfen Sie, ob diese aktuell ist.':
    'Wir senden die Ladekarte an die Adresse in Ihrem Nutzerkonto. Was sie kostet, steht in unserem <a href="https://www.malvenwoerth.example/preise">Preisblatt</a>.',
  'RFID-Karte bestellen': 'Ladekarte bestellen',
});
