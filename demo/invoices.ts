/*
 * Answers two operations, the list of a user's invoices and one of them as a PDF. Nothing is
 * stored here: both derive the invoices from the billed months through invoicesOf, so a number
 * from the list is found again only while it comes out the same. For the PDF, pagesOf puts a
 * letter in front of the pages of sessions and frames them once their number is known.
 */
import { formatDay, formatTime, minute } from './calendar.ts';
import { guest } from './past.ts';
import { rule, toPdf, write } from './pdf.ts';
import { batch, type Call, contractGet, operation, records, refuse } from './rest.ts';
import { billedMonthsOf, type Session, totalOf } from './sessions.ts';

/** A driver's invoices; a site partner is credited with what guests have paid at its locations. */
function invoicesOf({ world, user }: Call) {
  const isCredit = user.email === 'standort@demo.example';
  // The number is built from the month and the user's id: a firstDay of "2026-03-01" gives
  // "R-202603-" and the id, or "G-202603-" for a credit. replace() takes out just the first
  // hyphen, which is enough after the cut to "2026-03".
  return billedMonthsOf(world, isCredit ? guest : user.email).map((month) => ({
    ...month,
    isCredit,
    invoiceNumber: `${isCredit ? 'G' : 'R'}-${month.firstDay.slice(0, 7).replace('-', '')}-${user.id}`,
  }));
}

type Invoice = ReturnType<typeof invoicesOf>[number];

operation(
  'getEmobilityInvoices',
  (call) =>
    records(
      batch(invoicesOf(call), call.query).map(({ invoiceNumber, firstDay, lastDay, billedOn, sessions }) => ({
        id: invoiceNumber,
        invoiceNumber,
        createdAt: `${billedOn} 00:00:00`,
        billingPeriodStart: `${firstDay} 00:00:00`,
        billingPeriodEnd: `${lastDay} 23:59:59`,
        price: totalOf(sessions).brutto,
        currency: 'EUR',
      })),
    ),
  contractGet,
);

operation(
  'getInvoicePdfByNumber',
  (call) => {
    // The search covers the caller's own invoices, so somebody else's number is answered like an
    // unknown one. A missing parameter is null and matches no number.
    const invoice = invoicesOf(call).find(
      ({ invoiceNumber }) => invoiceNumber === call.query.get('invoiceNumber'),
    );
    if (!invoice) return refuse('Diese Rechnung gibt es nicht.', 'invoice_not_found');
    return new Response(toPdf(pagesOf(invoice, call)), { headers: { 'Content-Type': 'application/pdf' } });
  },
  contractGet,
);

const [left, right] = [60, 535];
/**
 * Bound to the layout of statement(): rows start at 198 and are 50 apart, so the tenth is at 648
 * and its rule at 676. A thirteenth row would draw its rule at 826, beyond the footer's at 780.
 */
const sessionsPerPage = 10;

/**
 * German notation with two decimals: 1234.5 becomes "1.234,50".
 */
const decimal = (value: number) =>
  value.toLocaleString('de', { minimumFractionDigits: 2, maximumFractionDigits: 2 });
const bold = { isBold: true };
const figure = { alignsRight: true };

function pagesOf(invoice: Invoice, call: Call): string[][] {
  const title = `${invoice.isCredit ? 'Gutschrift' : 'Rechnung'} ${invoice.invoiceNumber}`;
  // toReversed() copies, so the invoice keeps its own order.
  const sessions = invoice.sessions.toReversed();
  const pages = [letter(title, invoice, call)];
  // 23 sessions give slices of 10, 10 and 3, hence four pages with the letter.
  for (let at = 0; at < sessions.length; at += sessionsPerPage)
    pages.push(statement(sessions.slice(at, at + sessionsPerPage)));
  // The frame is added last because each footer names the total number of pages.
  return pages.map((parts, at) => [
    write(left, 70, call.edition.title, { size: 20, ...bold }),
    rule(left, right, 84),
    ...parts,
    rule(left, right, 780),
    write(left, 796, `${title} – Seite ${at + 1} von ${pages.length} – Muster aus der Demo`, { size: 8 }),
  ]);
}

function letter(
  title: string,
  { sessions, firstDay, lastDay, billedOn, isCredit }: Invoice,
  { user }: Call,
): string[] {
  const { company, firstname, surname, street, houseNumber, zip, city, customerId } = user.contract;
  // join() writes null and undefined as nothing, so a missing company yields an empty line. The
  // filter below drops it before the lines are counted, and the rest of the address moves up
  // without a gap.
  const address = [[company], [firstname, surname], [street, houseNumber], [zip, city]].map((line) =>
    line.join(' '),
  );
  const facts = [
    ['Datum', formatDay(billedOn)],
    ['Kundennummer', String(customerId)],
    ['Vertragsnummer', String(user.id)],
  ];
  const { netto, taxes, brutto, energy } = totalOf(sessions);
  // The order matters: the row at index 2 is printed bold as the total. "as const" keeps each row
  // a pair of text and number; otherwise decimal() would not accept the amount.
  const sums = [
    [`${sessions.length} Ladevorgänge mit ${decimal(energy)} kWh, netto`, netto],
    ['Umsatzsteuer 19 %', taxes],
    ['Gesamtbetrag', brutto],
  ] as const;
  return [
    ...address.filter(Boolean).map((line, at) => write(left, 150 + 16 * at, line, { size: 11 })),
    ...facts.flatMap(([name, value], at) => [
      write(370, 150 + 16 * at, name),
      write(right, 150 + 16 * at, value, figure),
    ]),
    write(left, 280, title, { size: 16, ...bold }),
    write(
      left,
      310,
      `Für die Zeit vom ${formatDay(firstDay)} bis zum ${formatDay(lastDay)} rechnen wir ab:`,
      {
        size: 11,
      },
    ),
    ...sums.flatMap(([name, amount], at) => [
      write(left, 360 + 30 * at, name, { size: 11, isBold: at === 2 }),
      write(right, 360 + 30 * at, `${decimal(amount)} €`, { size: 11, isBold: at === 2, ...figure }),
      rule(left, right, 371 + 30 * at),
    ]),
    write(
      left,
      475,
      isCredit
        ? 'Wir überweisen den Betrag in den nächsten Tagen auf Ihr Konto.'
        : 'Der Betrag wird über Ihr Standard-Zahlungsmittel beglichen.',
      { size: 11 },
    ),
    write(left, 492, 'Die einzelnen Ladevorgänge finden Sie ab Seite 2.', { size: 11 }),
  ];
}

function statement(sessions: readonly Session[]): string[] {
  return [
    write(left, 130, 'Einzelnachweis', { size: 16, ...bold }),
    write(left, 165, 'Beginn', bold),
    write(160, 165, 'Ladepunkt', bold),
    write(460, 165, 'kWh', { ...bold, ...figure }),
    write(right, 165, 'Betrag', { ...bold, ...figure }),
    rule(left, right, 175),
    ...sessions.flatMap((session, at) => {
      const { startedAt, completedAt, location, evseId, key } = session;
      // A list of one session goes through the same totalOf as the whole invoice, so that rows and
      // sums follow one calculation.
      const { energy, brutto } = totalOf([session]);
      const y = 198 + 50 * at;
      return [
        write(left, y, formatTime(startedAt).slice(0, -3)),
        write(left, y + 14, `${Math.round((completedAt - startedAt) / minute)} Minuten`, { size: 8 }),
        write(160, y, `${location.address}, ${location.city}`),
        write(160, y + 14, `${evseId} – ${key.name}`, { size: 8 }),
        write(460, y, decimal(energy), figure),
        write(right, y, `${decimal(brutto)} €`, figure),
        rule(left, right, y + 28),
      ];
    }),
  ];
}
