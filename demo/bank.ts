/*
 * Checks IBANs, finds the bank behind a German one and keeps the bank account that belongs to each
 * demo account. Three look-ups work without a sign-in and only answer questions about an IBAN; two
 * further operations share one handler that checks a form and stores it, one for contracts and one
 * for employees. All five rest on the same IBAN check. Stored accounts are found by the account
 * object itself, not by its e-mail address.
 */
import { type Account, accounts } from './accounts.ts';
import { isDay } from './calendar.ts';
import { type Call, contractPost, type Envelope, operation, refuse } from './rest.ts';
import type { World } from './world.ts';

export interface BankAccount {
  readonly accountHolder: string;
  readonly iban: string;
  readonly bic: string;
  readonly bank: string;
}

const ibanLengths: Readonly<Record<string, number>> = { AT: 20, BE: 16, CH: 21, DE: 22, FR: 27, NL: 18 };

const compact = (iban: string) => iban.replaceAll(' ', '').toUpperCase();

/** Length and check digits (ISO 13616). */
export function isIban(text: string): boolean {
  const iban = compact(text);
  if (!/^[A-Z]{2}\d{2}[A-Z\d]{11,30}$/.test(iban)) return false;
  // A country that isn't in the table passes with any length the pattern allows, 15 to 34
  // characters.
  if (iban.length !== (ibanLengths[iban.slice(0, 2)] ?? iban.length)) return false;
  // Country and check digits move to the end and each letter becomes two digits, from A = 10 to Z
  // = 35, so DE89… ends in 131489. That many digits exceed what a number holds exactly, hence the
  // BigInt.
  const digits = (iban.slice(4) + iban.slice(0, 4)).replace(/[A-Z]/g, (letter) => `${parseInt(letter, 36)}`);
  return BigInt(digits) % 97n === 1n;
}

const banks = [
  { bic: 'LIFUDE21XXX', bank: 'Stadtbank Lindfurt' },
  { bic: 'HAFNDEH2XXX', bank: 'Hafenbank Nord' },
  { bic: 'OSWEDE61XXX', bank: 'Bürgerbank Osterweil' },
];

/** Only German banks are in the directory: BIC and name of the others are typed by hand. */
export function findBank(text: string) {
  const iban = compact(text);
  // The eight digits after the check digits choose the bank: 37040044 % 3 = 1 gives Hafenbank
  // Nord.
  return isIban(iban) && iban.startsWith('DE') ? banks[Number(iban.slice(4, 12)) % banks.length] : undefined;
}

/** The account from which a contract is debited, or to which an employee is reimbursed. */
export function bankAccounts(world: World) {
  const stored = new Map<Account, BankAccount>();
  const iban = 'DE89370400440532013000';
  // Accounts without payment, and those added after this loop has run, have no entry until `set`
  // is called.
  for (const account of world.use(accounts).list.filter(({ lacksPayment }) => !lacksPayment)) {
    const { firstname, surname } = account.contract;
    // The constant IBAN is German and passes the check, so `findBank` finds a bank here.
    stored.set(account, { accountHolder: [firstname, surname].join(' '), iban, ...findBank(iban)! });
  }
  return {
    of: (account: Account) => stored.get(account),
    set: (account: Account, data: BankAccount) =>
      void stored.set(account, { ...data, iban: compact(data.iban) }),
  };
}

export const invalidIban = { errorCode: 'error_invalid_iban', messageLocalized: 'Die IBAN ist ungültig.' };

const lookUp = (name: string, respond: (iban: string) => Envelope) =>
  operation(name, ({ query }) => respond(query.get('iban') ?? ''), {
    contexts: ['contract'],
    needsLogin: false,
  });

const unknownBank = refuse('Zu dieser IBAN ist keine Bank bekannt.');

lookUp('validateIBAN', (iban) => ({ success: isIban(iban) }));
lookUp('getBICFromIBAN', (iban) => {
  const found = findBank(iban);
  return found ? { success: true, data: { bic: found.bic } } : unknownBank;
});
lookUp('getBankNameFromIBAN', (iban) => {
  const found = findBank(iban);
  return found ? { success: true, data: { bankName: found.bank } } : unknownBank;
});

const store =
  (holderField: string) =>
  ({ world, user, form }: Call): Envelope => {
    const [accountHolder, iban, bic, bank] = [holderField, 'iban', 'bic', 'bank'].map(
      (name) => form.get(name) ?? '',
    );
    if (!isIban(iban)) return { success: false, errors: [invalidIban] };
    if (!accountHolder || !bic || !bank) return refuse('Bitte geben Sie Kontoinhaber, BIC und Bank an.');
    // Only employees must name a day; contracts are stored without one.
    if (user.context === 'employee' && !isDay(form.get('activeFrom')))
      return refuse('Bitte geben Sie an, ab wann das Konto gilt.');
    world.use(bankAccounts).set(user, { accountHolder, iban, bic, bank });
    return { success: true };
  };

operation('changeBankData', store('alternativeAccountHolder'), contractPost);
operation('addBankData', store('accountHolder'), { method: 'POST', contexts: ['employee'] });
