import type { ClientTexts } from '../../../models/client-edition';

const texts = {
  'Hinweis zum Roaming-Tarifwechsel':
    'Den Roaming-Tarif zahlen Kunden anderer Anbieter. Ein Wechsel gilt ab dem nächsten Werktag.',
  'Ad-Hoc-Tarifinformationen': 'Den Ad-Hoc-Tarif zahlt, wer ohne Vertrag über den QR-Code lädt.',
  'Hinweis zum Wechsel der Servicepartner':
    'Der Servicepartner wartet Ihre Ladestationen. Für einen späteren Wechsel wenden Sie sich bitte an uns.',
};

export default { App: texts, WebApp: texts } satisfies ClientTexts;
