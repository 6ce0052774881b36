/*
 * Configures an orvanta member that brings its own advertising section and consent text in
 * addition to the usual master data.
 */
import { orvantaMember } from '../../families/orvanta';
import { advertising, advertisingSection } from '../../templates/consents';

/**
 * The consent text repeats the creditor's name and postal address, so a change to either belongs
 * in both places. The id pattern takes seven or eight digits with an optional suffix: 1234567/12
 * matches, 1234567/ does not.
 */
export default orvantaMember({
  title: 'Stadtwerke Pellenmoos',
  creditor: ['Stadtwerke Pellenmoos GmbH', 'Am Wasserturm 48, 94997 Pellenmoos', 'DE65STW09999990117'],
  mapCenter: { lat: 48.5743, lng: 13.4616 },
  externalIdRegEx: /^\d{7,8}([/]\d{1,2})?$/,
  agreementSections: [advertisingSection({ title: 'Einwilligungserklärung Datenschutz' })],
  agreements: [
    advertising(
      'E-Mail',
      'Ich willige ein, dass die Stadtwerke Pellenmoos GmbH meine Daten zur Kundenberatung, zur Information und für Zufriedenheitsbefragungen zu ihren Produkten und Dienstleistungen verarbeitet und nutzt und mich dazu per Telefon, E-Mail, Fax oder SMS kontaktiert. Die vollständige Datenschutzerklärung steht unter www.pellenmoos.example/datenschutz.\n Diese Einwilligung kann ich jederzeit ohne Angabe von Gründen widerrufen: per Post an Stadtwerke Pellenmoos GmbH, Kundenservice, Am Wasserturm 48, 94997 Pellenmoos, oder per E-Mail an widerruf@pellenmoos.example.',
    ),
  ],
});
