import { everywhere } from '../../templates/texts';

export default everywhere({
  'Hinweis zum Roaming-Tarifwechsel': 'Ein neuer Tarif gilt ab dem nächsten Werktag.',
  'Ad-Hoc-Tarifinformationen': 'Den Ad-Hoc-Tarif zahlt, wer <b>ohne Vertrag</b> über den QR-Code lädt.',
  'Hinweis zum Wechsel der Servicepartner':
    'Der Servicepartner wartet Ihre Ladestationen. Für einen späteren Wechsel wenden Sie sich bitte an uns.',
});
