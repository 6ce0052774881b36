/*
 * Replaces the word Homecharger with Wallbox and separates charging at home from charging on the
 * road.
 */
import { everywhere } from '../templates/texts';

/**
 * The two numbered free text fields get a fixed meaning, vehicle registration and cost centre, so
 * swapping their keys would swap the labels.
 */
export const flottaraTexts = everywhere({
  'Mein Homecharger': 'Meine Wallbox',
  'Ladevorgänge Homecharger': 'Laden zu Hause',
  'Homecharger Übersicht': 'Wallbox-Übersicht',
  'Homecharger-Erstattungen': 'Wallbox-Erstattungen',
  'Bisher sind keine Homecharger Ihrer Arbeitnehmenden angebunden.':
    'Bisher ist keine Wallbox Ihrer Mitarbeitenden angebunden.',
  'Meine Ladevorgänge': 'Laden unterwegs',
  'Freitextfeld 1': 'Kennzeichen des Fahrzeugs',
  'Freitextfeld 2': 'Kostenstelle',
  'Hier können Sie Ihren individuellen Erstattungswert für Homecharger-Ladevorgänge in ct/kWh einstellen.':
    'Tragen Sie hier den Arbeitspreis Ihres Stromvertrags in ct/kWh ein. Danach richtet sich Ihre Erstattung.',
});
