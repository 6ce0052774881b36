/*
 * Answers with the legal texts, as HTML that names the company of the edition in use. The texts
 * are built anew for each call, as the name depends on it. The operations for the active version
 * return a single document with a fixed number, while those that take a version return a list with
 * one entry.
 */
import { type Call, operation } from './rest.ts';

const forEverybody = { contexts: ['client'], needsLogin: false };

/**
 * An empty title falls back to the default name, too.
 */
const company = ({ edition }: Call) => edition.title || 'Ladenetz';

operation(
  'getEmobilityImprint',
  (call) => ({
    success: true,
    data: {
      text: `<h2>${company(call)}</h2><p>Musterstraße 1<br>97998 Lindfurt</p><p>Telefon: <a href="tel:+4993100000">0931 00000</a><br>E-Mail: <a href="mailto:info@demo.example">info@demo.example</a></p><h3>Registereintrag</h3><p>Amtsgericht Lindfurt, HRB 00000</p>`,
    },
  }),
  forEverybody,
);

/**
 * Only the number depends on `version`; the text is the same for each.
 */
const privacyPolicy = (call: Call, version: number) => ({
  version,
  text: `<h2>Datenschutzerklärung</h2><p>Verantwortlich für die Verarbeitung Ihrer Daten ist ${company(call)}.</p><h3>Welche Daten wir verarbeiten</h3><ul><li>Ihre Vertragsdaten, um Ladevorgänge abzurechnen</li><li>Ihren Standort, solange Sie ihn freigeben, um Ladestationen in der Nähe zu zeigen</li></ul><h3>Ihre Rechte</h3><p>Sie können jederzeit Auskunft, Berichtigung und Löschung verlangen.</p>`,
});

operation(
  'getActivePrivacyPolicy',
  (call) => ({ success: true, data: privacyPolicy(call, 3) }),
  forEverybody,
);
// Without the parameter the version becomes 0, as `Number(null)` is 0.
operation(
  'getPrivacyPolicy',
  (call) => ({ success: true, data: [privacyPolicy(call, Number(call.query.get('version')))] }),
  forEverybody,
);

/**
 * Here the version also appears in the text.
 */
const terms = (call: Call, version: number) => ({
  version,
  text: `<h2>Allgemeine Geschäftsbedingungen</h2><p>Fassung ${version}, ${company(call)}</p><h3>1. Gegenstand</h3><p>Diese Bedingungen gelten für das Laden von Elektrofahrzeugen an den Ladepunkten, die in der App gezeigt werden.</p><h3>2. Preise</h3><p>Es gilt der Preis, den die App vor dem Start eines Ladevorgangs nennt.</p>`,
});

operation('getActiveAgb', (call) => ({ success: true, data: terms(call, 4) }), forEverybody);
operation(
  'getAgb',
  (call) => ({ success: true, data: [terms(call, Number(call.query.get('version')))] }),
  forEverybody,
);
