/*
 * Holds replacement wordings for the network's app, keyed by the German text they replace. General
 * wordings and those about the paid card are kept apart, then merged and handed to everywhere.
 */
import { everywhere } from '../templates/texts';

/**
 * A key has to repeat the text to be replaced exactly, punctuation included. Two keys may share a
 * value, as Zeitgebühren and Parkzeit both become 'Standzeit'.
 */
export const orvantaWordings = {
  'Kostenlos Registrieren': 'Registrierung abschließen',
  'Ihre persönlichen Daten und Ihre Adresse werden für die Rechnungsstellung benötigt.':
    'Die mit * gekennzeichneten Pflichtfelder werden für die Rechnungsstellung benötigt.',
  Zeitgebühren: 'Standzeit',
  Parkzeit: 'Standzeit',
  'Externe Kundennummer': 'Stromkundennummer',
  'Diese Ladestation ist aktuell leider nicht verfügbar':
    'An diesem Ladepunkt ist aktuell ein Fahrzeug angeschlossen.',
  'Buchen Sie den Ladevorgang nach der Kontrolle Ihrer Daten. Danach übernehmen wir und Sie können sich zurücklehnen.':
    'Starten Sie jetzt Ihren Ladevorgang. Tarifinformationen können Sie den untenstehenden Angaben entnehmen.',
  FAQ: 'Hilfe',
};

/** The network’s card costs a fee. */
export const orvantaCardWordings = {
  'Die RFID-Karte wird an Ihre Adresse gesendet. Bitte überprüfen Sie, ob diese aktuell ist.':
    'Bestellen Sie jetzt Ihre Ladekarte für 10 €. Wir senden sie an die Adresse in Ihrem Nutzerkonto. Bitte überprüfen Sie, ob diese aktuell ist. Die Tarife an den Ladestationen sehen Sie in der App.',
  Bestellen: 'Kostenpflichtig bestellen',
};

/**
 * The two maps share no key today; if one were added to both, the card wording would win.
 */
export const orvantaTexts = everywhere({ ...orvantaWordings, ...orvantaCardWordings });
