/**
 * Rewords three strings for App and two of them for WebApp.
 */
const texts = {
  'Ich möchte eine RFID-Karte auf meine angegebene Adresse bestellen.':
    'Ich möchte eine Ladekarte für einmalig 8 Euro an meine Adresse bestellen.',
  'Auswahl akzeptieren': 'Auswahl speichern',
};

export default { App: { ...texts, Weiterleitung: 'App verlassen?' }, WebApp: texts };
