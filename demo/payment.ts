/*
 * Keeps for each account which kinds of payment are set up and which one it pays with, and lets
 * the app and two small web pages change that. The pages write card or provider data into the
 * account's wallet, and the next list from `methodsOf` shows that kind with its data. Setting a
 * kind up does not choose it: that takes `setDefaultPaymentMethod`, which refuses a kind without
 * data. Wallets and visits are reached through `world.use`, so the code relies on getting the same
 * Map back each time.
 */
import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { html } from 'hono/html';
import { type Account, accounts } from './accounts.ts';
import { bankAccounts } from './bank.ts';
import { farewell, hostedPage } from './hosted-page.ts';
import { contractGet, contractPost, disturb, operation, refuse } from './rest.ts';
import type { World } from './world.ts';

type Data = Readonly<Record<string, string>>;

/** What an account has stored besides its bank account, and the kind that it has chosen to pay with. */
interface Wallet {
  card?: Data;
  provider?: Data;
  chosen?: string;
}

const wallets = () =>
  new Map<string, Wallet>([
    ['fahrer@demo.example', { card: { number: '•••• 4242', expiry: '09/31' }, chosen: 'internal_sepa' }],
  ]);

/**
 * Creates the wallet at the first call, so `lacksPayment` counts only then. Callers get the stored
 * object itself and change it by assigning to its fields.
 */
function walletOf(world: World, { email, lacksPayment }: Account): Wallet {
  const all = world.use(wallets);
  if (!all.has(email)) all.set(email, lacksPayment ? {} : { chosen: 'internal_sepa' });
  return all.get(email)!;
}

/** Every kind that the account may use; `data` is there once one is set up. */
function methodsOf(world: World, user: Account, root = '') {
  const { card, provider, chosen } = walletOf(world, user);
  // The order makes the ids: for an account with id 7 the bank account is 70, the card 71, the
  // provider 72 and an employer's invoice 73, or 71 where the contract is `non_commodity`.
  // Inserting a kind shifts the ids after it.
  const kinds: { method: string; data?: object; webUrl?: string }[] = [
    { method: 'internal_sepa', data: world.use(bankAccounts).of(user) },
  ];
  if (user.contract.type !== 'non_commodity') {
    kinds.push(
      { method: 'heidelpay_creditcard', data: card, webUrl: `${root}/pay/card` },
      { method: 'token', data: provider, webUrl: `${root}/pay/redirect` },
    );
  }
  if (user.contract.isEmployer) kinds.push({ method: 'internal_invoice', data: { term: '14 Tage' } });
  // `null` replaces missing data, so that the field survives in JSON; a chosen kind without data
  // is not the default.
  return kinds.map(({ data = null, ...kind }, at) => ({
    id: `${user.id}${at}`,
    ...kind,
    data,
    isDefault: !!data && kind.method === chosen,
  }));
}

/** The employer pays for an employee. */
export const hasValidDefaultPayment = (world: World, user: Account) =>
  user.context === 'employee' || methodsOf(world, user).some(({ isDefault }) => isDefault);

operation(
  'getPaymentMethods',
  ({ world, user, root }) => ({ success: true, data: methodsOf(world, user, root) }),
  contractGet,
);

operation(
  'hasValidDefaultPayment',
  ({ world, user }) => ({ success: hasValidDefaultPayment(world, user) }),
  contractGet,
);

operation(
  'setDefaultPaymentMethod',
  ({ world, user, query }) => {
    const found = methodsOf(world, user).find(({ id }) => id === query.get('paymentMethodId'));
    if (!found?.data)
      return refuse('Dieses Zahlungsmittel ist nicht eingerichtet.', 'invalid_payment_method');
    walletOf(world, user).chosen = found.method;
    return { success: true };
  },
  contractPost,
);

operation(
  'getEmployeeBankingData',
  ({ world, user }) => {
    const data = world.use(bankAccounts).of(user);
    // The id ends in 0 because `methodsOf` lists the bank account first; both must change
    // together.
    return data
      ? { success: true, data: { id: `${user.id}0`, data } }
      : refuse('Es ist kein Konto hinterlegt.', 'no_banking_data');
  },
  { contexts: ['employee'] },
);

const site = 'Demo-Zahldienst';
const expired = hostedPage(
  site,
  'Der Link ist abgelaufen',
  html`<p>Bitte öffnen Sie die Seite neu aus der App.</p>`,
);

/**
 * Without an `action` the form posts to its own address, which keeps the `token` in the query. The
 * preset number passes the check below, its sum being 30.
 */
const cardForm = (number = '4111 1111 1111 1111', expiry = '12/35', fault = '') =>
  hostedPage(
    site,
    'Kreditkarte hinterlegen',
    html`<p>Dies ist eine Demo: Bitte geben Sie keine echte Karte ein.</p>
      <p role="alert">${fault}</p>
      <form method="post" autocomplete="off">
        <label>Kartennummer <input name="number" inputmode="numeric" required value="${number}" /></label>
        <label>Gültig bis (MM/JJ) <input name="expiry" required value="${expiry}" /></label>
        <button>Karte speichern</button>
      </form>`,
  );

/** By its check digit and its end, which must be two months away. */
function faultOfCard(digits: string, expiry: string, now: number): string {
  // Counted from the last digit, every second one is doubled, less 9 if it was above 4: 8 gives 7.
  // Letters make the sum NaN, which `sum % 10` alone would let through, so the pattern is needed
  // as well.
  const sum = Array.from(digits, Number)
    .toReversed()
    .map((digit, at) => (at % 2 ? 2 * digit - (digit > 4 ? 9 : 0) : digit))
    .reduce((total, digit) => total + digit, 0);
  if (!/^\d{13,19}$/.test(digits) || sum % 10) return 'Diese Kartennummer ist ungültig.';
  const [month, year] = expiry.split('/').map(Number);
  // `Date.UTC` counts months from 0, so 12/35 gives 1 November 2035, two months before the card
  // ends; 01/36 rolls back to 1 December 2035. A missing or unreadable part fails one of the
  // comparisons.
  const lasts = month >= 1 && month <= 12 && Date.UTC(2000 + year, month - 2) > now;
  return lasts ? '' : 'Die Karte muss noch mindestens 2 Monate gültig sein.';
}

/** Visits of the provider's page, which can each be used once. */
const visits = () => new Map<string, Account>();

/** The card page, and the provider's page with the redirection that leads there. */
export const paymentRoutes = (worldOf: (name?: string) => World) =>
  new Hono()
    .on(['GET', 'POST'], '/pay/card', async (request) => {
      const world = worldOf(request.req.param('world'));
      // A link opened in a browser carries no Authorization header, so the token from the query is
      // put into the form that `signedIn` takes from one.
      const login = Buffer.from(`contract#${request.req.query('token')}`).toString('base64');
      const user = world.use(accounts).signedIn(`Token ${login}`);
      request.header('Cache-Control', 'no-store');
      if (!user) return request.html(expired, 401);
      if (request.req.method === 'GET') return request.html(cardForm());
      const { number = '', expiry = '' } = await request.req.parseBody<Record<string, string>>();
      const digits = number.replaceAll(' ', '');
      const fault = faultOfCard(digits, expiry, world.now());
      if (fault) return request.html(cardForm(number, expiry, fault), 422);
      walletOf(world, user).card = { number: `•••• ${digits.slice(-4)}`, expiry };
      return request.html(farewell(site, 'Ihre Karte ist hinterlegt'));
    })
    .get('/pay/redirect', async (request) => {
      const world = worldOf(request.req.param('world'));
      const disturbance = await disturb(request, world, 'paymentRedirect');
      if (disturbance) return disturbance;
      const user = world.use(accounts).signedIn(request.req.header('authorization'));
      if (!user) return request.json(refuse('Bitte melden Sie sich an.', 'unauthorized'), 401);
      const id = randomUUID();
      world.use(visits).set(id, user);
      // Relative to /pay/redirect this gives /pay/provider/ and the id, behind the same leading
      // path. The random id stands for the account there, as that page asks for no login.
      return request.json({ url: new URL(`provider/${id}`, request.req.url).href });
    })
    .on(['GET', 'POST'], '/pay/provider/:id', async (request) => {
      const world = worldOf(request.req.param('world'));
      const user = world.use(visits).get(request.req.param('id'));
      if (!user) return request.html(expired, 404);
      const { kind } = await request.req.parseBody<Record<string, string>>();
      // A GET has no form, so it shows the choice and leaves the visit open; a post with a kind
      // uses it up, after which the same link answers 404.
      if (!kind) {
        const buttons = ['Online-Geldbörse', 'Debitkarte'].map(
          (name) => html`<button name="kind" value="${name}">${name}</button>`,
        );
        return request.html(
          hostedPage(site, 'Wie möchten Sie zahlen?', html`<form method="post">${buttons}</form>`),
        );
      }
      world.use(visits).delete(request.req.param('id'));
      walletOf(world, user).provider = { kind, alias: randomUUID() };
      return request.html(farewell(site, 'Ihr Zahlungsmittel ist hinterlegt'));
    });
