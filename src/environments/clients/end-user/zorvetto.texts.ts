/**
 * Both targets share the card order text; App also gets a redirect title.
 */
const texts = {
  'Ich möchte eine RFID-Karte auf meine angegebene Adresse bestellen.':
    'Ich möchte eine Ladekarte für einmalig 5 Euro an meine Adresse bestellen.',
};

export default { App: { ...texts, Weiterleitung: 'App verlassen?' }, WebApp: texts };
