import { everywhere } from '../templates/texts';

export const tavekTexts = everywhere({
  'Hinweis zum Wechsel der Servicepartner':
    'Der Servicepartner wartet Ihre Ladestationen. Für einen Wechsel wenden Sie sich bitte an Tavek.',
  // The dialog that activates a card translates first, so these two hold while the app speaks Dutch.
  'Afdruk van de toegangssleutel': 'Pasnummer',
  'Wachtwoord van de toegangssleutel': 'Pincode van de laadpas',
});
