import { randomUUID } from 'node:crypto';

export interface Account {
  /** Of the contract or, for an employee, of their record. */
  readonly id: number;
  /** The user name, in small letters. */
  readonly email: string;
  /** What there is to see with this account, for the list of `npm start`. */
  readonly purpose: string;
  /** The context in which it signs in. */
  readonly context: 'contract' | 'employee';
  /** What keeps it from an ordinary sign-in. */
  readonly refusal?: 'locked' | 'no-token' | 'new-password';
  /** The code that was mailed to it. Until that is entered, it can't sign in. */
  confirmationCode?: string;
  /** Has accepted former terms only. */
  readonly hasOldTerms?: boolean;
  /** Begins without a payment method, so no start is accepted. */
  readonly lacksPayment?: boolean;
  /** Each world has a copy of its own, which operations change in place. */
  readonly contract: Record<string, unknown> & { customer: { readonly id: number; externalId: string } };
}

/** What an account is made of; the ids are given to it. */
type NewAccount = Omit<Account, 'id' | 'contract'> & {
  readonly contract: Readonly<Record<string, unknown>>;
  readonly externalId?: string;
};

/** All demo accounts share it; the real back end has passwords of its own. */
export const demoPassword = 'Laden-2026!';

export const contract = (firstname: string, surname: string, fields: object = {}) => ({
  type: 'emobility',
  status: 'active',
  emaid: `DE-LAD-C${surname.length}0042${firstname.length}-7`,
  salutation: 1,
  firstname,
  surname,
  street: 'Lindenweg',
  houseNumber: '7',
  zip: '97998',
  city: 'Lindfurt',
  company: '',
  countryId: '48',
  isEmployer: false,
  settings: { 'emobility.isEmployer': false },
  ...fields,
});

export const isEmployer = { isEmployer: true, settings: { 'emobility.isEmployer': true } };

const demoAccounts: readonly NewAccount[] = [
  {
    email: 'fahrer@demo.example',
    purpose: 'driver',
    context: 'contract',
    externalId: '100200',
    contract: contract('Mara', 'Feldkamp', { salutation: 2 }),
  },
  {
    email: 'arbeitgeber@demo.example',
    purpose: 'employer',
    context: 'contract',
    contract: contract('Jonas', 'Ritterbach', { ...isEmployer, company: 'Ritterbach Haustechnik GmbH' }),
  },
  {
    email: 'arbeitnehmer@demo.example',
    purpose: 'employee',
    context: 'employee',
    contract: contract('Ayla', 'Sommerfeld', { salutation: 2, emailBusiness: 'arbeitnehmer@demo.example' }),
  },
  {
    email: 'standort@demo.example',
    purpose: 'site partner',
    context: 'contract',
    contract: contract('Piet', 'Hoogland', {
      type: 'non_commodity',
      company: 'Hoogland Parkhäuser GmbH',
      vatIdentificationNumber: 'DE123456789',
      billing_street: 'Hafenstraße',
      billing_houseNumber: '12',
      billing_zip: '50667',
      billing_city: 'Köln',
    }),
  },
  {
    email: 'unterwegs@demo.example',
    purpose: 'driver whose car is charging',
    context: 'contract',
    contract: contract('Lene', 'Brandt', { salutation: 2 }),
  },
  {
    email: 'ohnezahlung@demo.example',
    purpose: 'driver without a payment method',
    context: 'contract',
    lacksPayment: true,
    contract: contract('Tilda', 'Moor', { salutation: 2 }),
  },
  {
    email: 'agb@demo.example',
    purpose: 'driver with new terms to accept',
    context: 'contract',
    hasOldTerms: true,
    contract: contract('Emil', 'Wagner'),
  },
  {
    email: 'passwort@demo.example',
    purpose: 'driver whose password has expired',
    context: 'contract',
    refusal: 'new-password',
    contract: contract('Nora', 'Lindqvist', { salutation: 2 }),
  },
  {
    email: 'gesperrt@demo.example',
    purpose: 'refused: too many attempts',
    context: 'contract',
    refusal: 'locked',
    contract: contract('Otto', 'Kern'),
  },
  {
    email: 'stumm@demo.example',
    purpose: 'refused: the server forgets the token',
    context: 'contract',
    refusal: 'no-token',
    contract: contract('Ida', 'Moll', { salutation: 2 }),
  },
  {
    email: 'unbestaetigt@demo.example',
    purpose: 'refused until the code 123456 confirms the address',
    context: 'contract',
    confirmationCode: '123456',
    contract: contract('Rune', 'Albers'),
  },
];

/** Who exists, with which password, and who is signed in. */
export const accounts = () => {
  const tokens = new Map<string, Account>();
  const passwords = new Map<string, string>();
  const list: Account[] = [];
  const find = (email: string) => list.find((account) => account.email === email.toLowerCase());

  function add({ externalId = '', ...fields }: NewAccount, password = demoPassword): Account {
    const id = 4201 + list.length;
    const email = fields.email.toLowerCase();
    const customer = { id: id + 70_000, externalId };
    const known = { authUsername: email, email, billing_email: email, extContractId: `V-${id}` };
    const contract = { ...known, ...structuredClone(fields.contract), customerId: customer.id, customer };
    const account = { ...fields, id, email, contract };
    list.push(account);
    passwords.set(email, password);
    return account;
  }
  for (const account of demoAccounts) add(account);

  return {
    list,
    add,
    find,
    /** The account behind an Authorization header: of a sign-in, or of a token in any context that it may use. */
    signedIn(header = ''): Account | undefined {
      const [kind, value = ''] = header.split(' ');
      const [context, ...rest] = Buffer.from(value, 'base64').toString().split('#');
      const secret = rest.join('#');
      if (kind === 'Token') return tokens.get(secret);
      const [email, ...password] = secret.split(':');
      const account = find(email);
      return account?.context === context && this.hasPassword(account, password.join(':'))
        ? account
        : undefined;
    },
    hasPassword: ({ email }: Account, password: string) => passwords.get(email) === password,
    setPassword: ({ email }: Account, password: string) => void passwords.set(email, password),
    createToken(account: Account): string {
      const token = randomUUID();
      tokens.set(token, account);
      return token;
    },
    revokeTokens(account: Account): void {
      for (const [token, owner] of tokens) if (owner === account) tokens.delete(token);
    },
  };
};
