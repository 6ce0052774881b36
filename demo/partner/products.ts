/** What site partners can book for their devices. */
import type { ProductRow } from '../../src/models/product.ts';
import { operation, page } from '../rest.ts';

/**
 * Gives one row per price, in the order of the keys: `prices(49, 5.9, 0.25)` yields setup 49,
 * monthly 5.9 and per session 0.25, all with the same start of validity.
 */
const prices = (setup: number, monthly: number, perSession: number) =>
  Object.entries({
    'emobility-setup': setup,
    'emobility-monthly': monthly,
    'emobility-per-charging-session': perSession,
  }).map(([code, salesPrice]) => ({ code, salesPrice, validFrom: '2024-01-01 00:00:00' }));

/**
 * Meant to be spread into a product, so its keys must match those of the row. `months(2, 12)` is
 * two months' notice after an initial twelve.
 */
const months = (notice: number, initial: number) => ({
  contractCancellationPeriod: notice,
  contractCancellationPeriodType: 'months',
  contractInitialDuration: initial,
  contractInitialDurationType: 'months',
});

/**
 * One HTML text for all products. The `map` at the end of the list adds it to each, so an entry
 * there need not carry it.
 */
const cmsAgb = `
  <h3>1. Leistung</h3>
  <p>Wir binden Ihre Ladepunkte an unser System an, überwachen sie und rechnen die Ladevorgänge in Ihrem Namen ab.</p>
  <h3>2. Ihre Pflichten</h3>
  <p>Sie halten die Ladepunkte zugänglich und betriebssicher und lassen sie <b>einmal im Jahr</b> prüfen.</p>
  <h3>3. Entgelte</h3>
  <p>Alle Preise gelten je Ladepunkt zuzüglich Umsatzsteuer. Erlöse schreiben wir Ihnen monatlich gut.</p>`;

/** A code with "KVR" marks a product for stations that are retrofitted. */
export const products: readonly (ProductRow & { readonly id: string })[] = [
  {
    id: '301',
    productCode: 'BETRIEB-BASIS',
    name: 'Betrieb Basis',
    cmsDescriptionExternal:
      '<p>Für Firmenparkplätze und Dienstwagen.</p><ul><li>Überwachung rund um die Uhr</li><li>Zugang mit RFID-Karte und App</li></ul>',
    price: prices(49, 5.9, 0.25),
    ...months(2, 12),
  },
  {
    id: '302',
    productCode: 'BETRIEB-PLUS',
    name: 'Betrieb Plus',
    cmsDescriptionExternal:
      '<p>Für öffentliche Ladepunkte, die Geld verdienen.</p><ul><li>Alles aus Betrieb Basis</li><li>Roaming und Ad-Hoc-Laden</li><li>Störungshotline für Ihre Kunden</li></ul>',
    price: prices(79, 12.5, 0.125),
    ...months(3, 24),
  },
  {
    id: '303',
    productCode: 'KVR-NACHRUESTUNG',
    name: 'Betrieb Nachrüstung',
    cmsDescriptionExternal: '<p>Bringt eine vorhandene Ladesäule mit dem Nachrüstpaket ans Netz.</p>',
    price: prices(129, 9.9, 0.25),
    ...months(3, 24),
  },
].map((product) => ({ ...product, cmsAgb }));

// Works without a login, so the handler relies on the query alone and not on a user. Each row is a
// shallow copy: replacing a field of it leaves `products` alone, but the price lists inside are
// still shared.
operation(
  'getEmobilityNonCommodityProducts',
  ({ query }) =>
    page(
      products.map((row) => ({ ...row })),
      query,
    ),
  {
    contexts: ['client'],
    needsLogin: false,
  },
);
