/*
 * Registers the operations that make new accounts and confirm their mail addresses, all reachable
 * without a login. Each sign-up asks findObjection first and only then reaches open, which checks
 * nothing itself and adds the account at once. Where a code is mailed, it stays on the account and
 * blocks signing in until confirmContractMailAddress removes it.
 */
import { randomInt } from 'node:crypto';
import { type Account, accounts, contract, isEmployer } from './accounts.ts';
import { bankAccounts, findBank, invalidIban, isIban } from './bank.ts';
import { redeemInviteCode } from './employees.ts';
import { mails } from './mails.ts';
import { type Call, type Envelope, operation, refuse } from './rest.ts';
import { isWeak } from './session.ts';

/**
 * The context is the one in the URL, not that of the account: the non-commodity sign-up is reached
 * under `customer` but opens an account in the context `contract`.
 */
const forEverybodyIn = (context: string) =>
  ({ method: 'POST', contexts: [context], needsLogin: false }) as const;

/**
 * Their order decides which lacking field is named first. Username and password are left out
 * because findObjection tests them on its own.
 */
const demanded = ['salutation', 'firstname', 'surname', 'street', 'houseNumber', 'zip', 'city', 'countryId'];

/** What speaks against any kind of new account. */
function findObjection(
  { world, form }: Call,
  taken = 'Zu dieser E-Mail-Adresse gibt es bereits ein Konto.',
): string | undefined {
  // Blanks alone count as lacking. Only the first objection is reported, and undefined means that
  // there is none.
  const lacking = demanded.find((name) => !form.get(name)?.trim());
  const username = form.get('username') ?? '';
  if (lacking) return `Das Feld ${lacking} fehlt.`;
  if (!/^\S+@\S+\.\S+$/.test(username)) return 'Die E-Mail-Adresse ist ungültig.';
  if (isWeak(form.get('password') ?? '')) return 'Das Passwort ist zu leicht zu erraten.';
  return world.use(accounts).find(username) && taken;
}

/** Makes the account; its contract keeps the fields of the form. */
function open({ world, form }: Call, context: Account['context'], own: object = {}): Account {
  // A form can carry only text, so an absent value may arrive as the word "null"; it is kept as an
  // empty string.
  const sent = Object.fromEntries([...form].map(([name, value]) => [name, value === 'null' ? '' : value]));
  // Taken out here so that neither the password nor the other two end up in the contract's data.
  const { username, password, externalId, ...fields } = sent;
  // Later entries win: `own` replaces what the form says under the same name, and the salutation
  // "2" becomes the number 2.
  const data = { ...fields, ...own, salutation: Number(fields.salutation) };
  return world.use(accounts).add(
    {
      email: username,
      purpose: 'registered',
      context,
      lacksPayment: true,
      externalId,
      contract: contract(fields.firstname, fields.surname, data),
    },
    password,
  );
}

function mailCode({ world }: Call, account: Account): void {
  // The upper bound is exclusive, so codes run from 200000 to 999999 and have six digits without a
  // leading zero.
  account.confirmationCode = String(randomInt(200_000, 1_000_000));
  world
    .use(mails)
    .push({ to: account.email, subject: 'Ihr Bestätigungscode', text: account.confirmationCode });
}

operation(
  'createEmobilityContract',
  (call) => {
    const { world, form, edition } = call;
    const objection = findObjection(call, 'An authority with this username already exists!');
    const externalId = form.get('externalId');
    if (objection) return refuse(objection);
    if (form.get('acceptCurrentAgb') !== '1') return refuse('Bitte akzeptieren Sie die AGB.');
    if (form.get('business') === '1' && !form.get('company')) return refuse('Das Feld company fehlt.');
    // An empty customer number skips this test, so any number of accounts can do without one.
    if (
      externalId &&
      world.use(accounts).list.some((other) => other.contract.customer.externalId === externalId)
    )
      return refuse('Die Kundennummer ist bereits vorhanden.');

    const account = open(
      call,
      'contract',
      form.get('isEmployer') === '1' ? isEmployer : { isEmployer: false },
    );
    // An edition may leave the flag out; the response still gets a plain false. No code is set
    // then, and signing in does not ask for one.
    const mailVerificationNeeded = !!edition.emailConfirmIsEnabled;
    if (mailVerificationNeeded) mailCode(call, account);
    return { success: true, data: { contractConfirmationNeeded: false, mailVerificationNeeded } };
  },
  forEverybodyIn('contract'),
);

operation(
  'registerEmployee',
  (call) => {
    const objection = findObjection(call);
    if (objection) return refuse(objection);
    // Opening is handed over as a function, so that redeemInviteCode decides whether an account is
    // made.
    const employee = redeemInviteCode(call.world, call.form.get('code') ?? '', () => open(call, 'employee'));
    return employee ? { success: true } : refuse('Der Einladungscode ist unbekannt oder verbraucht.');
  },
  forEverybodyIn('employee'),
);

operation(
  'createEmobilityNonCommodityContract',
  (call): Envelope => {
    const iban = call.form.get('iban') ?? '';
    const messageLocalized = findObjection(call);
    if (messageLocalized) return { success: false, errors: [{ messageLocalized }] };
    if (!isIban(iban)) return { success: false, errors: [invalidIban] };

    const account = open(call, 'contract', { type: 'non_commodity' });
    const { company, firstname, surname } = Object.fromEntries(call.form);
    const accountHolder = company || `${firstname} ${surname}`;
    // What findBank returns is spread last and replaces the empty `bic` and `bank`, which
    // otherwise remain.
    call.world.use(bankAccounts).set(account, { accountHolder, iban, bic: '', bank: '', ...findBank(iban) });
    mailCode(call, account);
    return { success: true };
  },
  forEverybodyIn('customer'),
);

operation(
  'confirmContractMailAddress',
  ({ world, form }) => {
    // A request without a code yields null, which is not strictly equal to the undefined of
    // accounts that await no confirmation.
    const account = world
      .use(accounts)
      .list.find(({ confirmationCode }) => confirmationCode === form.get('code'));
    if (!account) return refuse('Unbekannter Code.');
    // This opens the way for signIn and uses the code up.
    delete account.confirmationCode;
    return { success: true, messageLocalized: 'Ihre E-Mail-Adresse wurde bestätigt.' };
  },
  forEverybodyIn('customer'),
);
