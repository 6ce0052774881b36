import { everywhere } from '../../templates/texts';

export default everywhere({
  'AGB anzeigen': 'Nutzungsbedingungen anzeigen',
  'Ich akzeptiere die aktuell gültigen AGB.': 'Ich akzeptiere die aktuell gültigen Nutzungsbedingungen.',
  'AGB & Datenschutzerklärung': 'Nutzungsbedingungen & Datenschutz',
});
