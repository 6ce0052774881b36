/*
 * Rewords the tariff texts so that partners can tell the roaming tariff, which pays them for
 * charging, from the ad hoc tariff, which drivers without a contract pay.
 */
import { everywhere } from '../templates/texts';

/**
 * The keys are the original German texts, down to the full stop or colon at the end, so a changed
 * character makes a different key. General tariff wording turns into roaming wording, while ad hoc
 * texts have keys of their own. Two values contain HTML, which a plain-text display would show
 * literally.
 */
export const brivoTexts = everywhere({
  'Hinweis zum Roaming-Tarifwechsel':
    'Den Roaming-Tarif legen Sie beim Anlegen des Standorts fest. Eine Änderung gilt ab dem Ersten des folgenden Monats: Bitte wenden Sie sich dafür an brivo@korvelin.example.',
  'Hinweis zum Tarifwechsel': 'Hinweis zum Wechsel des Roaming-Tarifs',
  'Ausgewählter Tarif': 'Roaming-Tarif',
  'Tarif auswählen': 'Roaming-Tarif auswählen',
  'Wählen Sie einen Tarif': 'Wählen Sie den Tarif, nach dem Ihnen Ladevorgänge per Roaming vergütet werden.',
  'Es wurde kein Tarif ausgewählt. Bitte auswählen.':
    'Es wurde kein Roaming-Tarif ausgewählt. Bitte auswählen.',
  'Für folgende Provider gilt ein abweichender Tarif gemäß einer Sondervereinbarung:':
    'Mit diesen Providern hat Korvelin einen eigenen Tarif vereinbart:',
  'Ad-Hoc Tarif': 'Ad-Hoc-Tarif',
  'Ad-Hoc-Tarifinformationen':
    'Den Ad-Hoc-Tarif zahlt, wer ohne Vertrag über den QR-Code lädt. Sie können ihn <b>jederzeit</b> ändern.',
  'Hinweis zum Ad-Hoc-Tarifwechsel': 'Hinweis zum Wechsel des Ad-Hoc-Tarifs',
  'Es wurde kein Ad-Hoc-Tarif ausgewählt. Bitte auswählen.':
    'Bitte wählen Sie einen Ad-Hoc-Tarif für das Laden ohne Vertrag.',
  'Allgemeiner HINWEIS zum kostenpflichtigen Laden':
    '<p><b>Hinweis:</b> Kostenpflichtiges Laden dürfen Sie nur an Ladestationen anbieten, die dem Mess- und Eichrecht entsprechen.</p>',
});
