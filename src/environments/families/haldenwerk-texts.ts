/*
 * Swaps the wording for terms, privacy, charging and cards for this utility's own.
 */
import { everywhere } from '../templates/texts';

/**
 * The AGB entries belong together, so that menu, consent and link use one term. INOPERATIVE and
 * CHARGING map to other status words, not to German text.
 */
export const haldenwerkTexts = everywhere({
  'AGB anzeigen': 'Nutzungsbedingungen anzeigen',
  'Ich akzeptiere die aktuell gültigen AGB.': 'Ich akzeptiere die aktuell gültigen Nutzungsbedingungen.',
  'AGB & Datenschutzerklärung': 'Nutzungsbedingungen & Datenschutz',
  'Akzeptierte AGB anzeigen': 'Akzeptierte Nutzungsbedingungen anzeigen',
  'Ich habe die aktuell gültige Datenschutzerklärung zur Kenntnis genommen.':
    'Ich habe die Datenschutzhinweise zur Kenntnis genommen.',
  'Meine Ladevorgänge': 'Ladevorgänge',
  'Aktiver Ladevorgang': 'Ladestatus',
  Zugriffsschlüssel: 'Ladekarten',
  ACCESS_KEY: 'Ladekarte',
  INOPERATIVE: 'OUTOFORDER',
  CHARGING: 'OCCUPIED',
  'Orvanta-Tarife': 'Tarife',
});
