/**
 * Rewords two card-order texts for App alone; WebApp is empty and changes nothing.
 */
export default {
  App: {
    'Ich möchte eine RFID-Karte auf meine angegebene Adresse bestellen.':
      'Ja, bitte senden Sie mir eine kostenlose Ladekarte an meine Adresse.',
    'RFID-Karte bestellen (optional)': 'Ladekarte bestellen (optional)',
  },
  WebApp: {},
};
