/*
 * Rewords German interface texts for the employer edition.
 */
import { everywhere } from '../../templates/texts';

/**
 * Each key is the standard phrase itself, so it has to match that phrase character for character;
 * otherwise the replacement has nothing to attach to.
 */
export default everywhere({
  'Mein Homecharger': 'Meine Wallbox',
  'Ladevorgänge Homecharger': 'Laden zu Hause',
  'Homecharger Übersicht': 'Wallbox-Übersicht',
  'Homecharger-Erstattungen': 'Wallbox-Erstattungen',
  'Bisher sind keine Homecharger Ihrer Arbeitnehmenden angebunden.':
    'Bisher ist keine Wallbox Ihrer Mitarbeitenden angebunden.',
  Arbeitnehmer: 'Mitarbeitende',
  Einladungscodes: 'Einladungen',
  'RFID-Karte bestellen': 'RFID-Karten bestellen',
});
