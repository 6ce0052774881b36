import { randomUUID } from 'node:crypto';

export interface Account {
  readonly email: string;
  /** What the account shows to who tries it. */
  readonly purpose: string;
  /** The context in which it signs in. */
  readonly context: 'contract' | 'employee';
  readonly contract: Readonly<Record<string, unknown>>;
}

/** All demo accounts share it; the real back end has passwords of its own. */
export const demoPassword = 'Laden-2026!';

const contract = (firstname: string, surname: string, fields: object = {}) => ({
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
  countryId: 48,
  settings: { 'emobility.isEmployer': false },
  ...fields,
});

const demoAccounts: readonly Account[] = [
  {
    email: 'fahrer@demo.example',
    purpose: 'driver',
    context: 'contract',
    contract: contract('Mara', 'Feldkamp', { salutation: 2 }),
  },
  {
    email: 'arbeitgeber@demo.example',
    purpose: 'employer',
    context: 'contract',
    contract: contract('Jonas', 'Ritterbach', { settings: { 'emobility.isEmployer': true } }),
  },
  {
    email: 'arbeitnehmer@demo.example',
    purpose: 'employee',
    context: 'employee',
    contract: contract('Ayla', 'Sommerfeld', { salutation: 2 }),
  },
  {
    email: 'standort@demo.example',
    purpose: 'site partner',
    context: 'contract',
    contract: contract('Piet', 'Hoogland', { type: 'non_commodity' }),
  },
];

/** Who exists and who is signed in. */
export const accounts = () => {
  const tokens = new Map<string, Account>();

  /** Takes an Authorization header apart: its kind, the context and what follows it. */
  const read = (header = '') => {
    const [kind, value = ''] = header.split(' ');
    const [context, ...rest] = Buffer.from(value, 'base64').toString().split('#');
    return { kind, context, secret: rest.join('#') };
  };

  return {
    list: demoAccounts,
    signedIn(header?: string): Account | undefined {
      const { kind, context, secret } = read(header);
      if (kind === 'Basic') return this.check(context, secret);
      const account = tokens.get(secret);
      return kind === 'Token' && account?.context === context ? account : undefined;
    },
    check(context: string, secret: string): Account | undefined {
      const [email, ...password] = secret.split(':');
      const account = demoAccounts.find(
        (one) => one.email === email.toLowerCase() && one.context === context,
      );
      return password.join(':') === demoPassword ? account : undefined;
    },
    createToken(account: Account): string {
      const token = randomUUID();
      tokens.set(token, account);
      return token;
    },
  };
};
