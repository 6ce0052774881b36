/*
 * Keeps the charging keys of a demo world and answers the operations that list, create, rename,
 * lock, hand on, order and activate them. The store made by keys() is reached through world.use
 * and is shared state: ordering a card leaves its password in blanks, and activating the card
 * takes it out and adds a key. Changes to existing keys go through change(), which looks only
 * among those of the user and the user's employees. Charging asks usableKey whether a key works
 * today.
 */
import { toDay } from '../src/models/server-values.ts';
import { type Account, accounts } from './accounts.ts';
import { dayAfter } from './calendar.ts';
import { employees, employeesOf } from './employees.ts';
import { mails } from './mails.ts';
import { type Call, contractPost, type Envelope, operation, page, refuse } from './rest.ts';
import type { World } from './world.ts';

/** An RFID card, the key of the app, or another way in which a charging point recognises somebody. */
interface Key {
  readonly id: string;
  /** E-mail address of the account or the employee that charges with it. */
  holder: string;
  name: string;
  readonly type: 'rfid' | 'app' | 'plug_and_charge';
  /**
   * change() can turn this on but not off again.
   */
  disabled: boolean;
  /** Days as "YYYY-MM-DD". */
  readonly validFrom: string;
  /**
   * Null means that the key does not expire.
   */
  readonly validUntil: string | null;
}

/** A card that has been made and that nobody has activated. Every order brings another by mail. */
export const demoCard = { overPrint: 'LK-2026-0815', password: '4711' };

const keys = (world: World) => {
  // Keys are appended and not removed, which the numbering in add() relies on.
  const all: Key[] = [];
  const inDays = (days: number) => dayAfter(world.now(), days);

  function add(holder: string, name: string, fields: Partial<Key> = {}): Key {
    // Counts from the length of the list: after three keys the next is "88004". Keys with an id of
    // their own take up a number too, so another add() further up shifts the ids of those that
    // follow.
    const id = String(88_001 + all.length);
    const validity = { validFrom: inDays(-400), validUntil: inDays(1060) };
    // The fields come last so that they can override the id, the type and the validity.
    all.push({ id, holder, name, type: 'rfid', disabled: false, ...validity, ...fields });
    return all.at(-1)!;
  }

  // Whoever has registered since the start begins without a card.
  for (const { email, context, contract } of accounts().list) {
    add(email, 'Ladekarte', { id: `card-${email}` });
    // Only contract accounts start with an app key; others get one from
    // createEmobilityAppAuthenticator.
    if (context === 'contract') add(email, 'Lade-App', { id: `app-${email}`, type: 'app', validUntil: null });
    if (contract.isEmployer) for (let n = 1; n <= 5; n++) add(email, `Poolkarte ${n}`);
  }
  add('fahrer@demo.example', 'Schlüsselanhänger (verloren)', { disabled: true });
  add('fahrer@demo.example', 'Fahrzeug LF-MF 42E', { type: 'plug_and_charge' });
  add('standort@demo.example', 'Servicekarte Haustechnik');
  add('standort@demo.example', 'Alte Servicekarte', { disabled: true });
  // Employees are varied by position: those at 5, 12, 19 and so on get nothing here. Every fourth
  // gets a chip, and those at 8 and 24 get a locked one.
  for (const [n, { id, email }] of employees(world).list.entries()) {
    if (n % 7 === 5) continue;
    // An employee who has an account already got a card in the first loop.
    if (!all.some(({ holder }) => holder === email)) add(email, `Firmenkarte ${id}`);
    if (n % 4 === 0) add(email, 'Chip für die Wallbox', { disabled: n % 16 === 8 });
  }

  return {
    add,
    // The array is new but the keys are the stored ones, so that change() can edit them in place.
    of: (email: string) => all.filter(({ holder }) => holder === email),
    /** The passwords of the cards that wait to be activated, by what is printed on them. */
    blanks: new Map([[demoCard.overPrint, demoCard.password]]),
  };
};

/**
 * Days in the form "YYYY-MM-DD" sort as text in calendar order, and both ends count as valid. The
 * date must have no time: "2026-05-31 08:00" would come after a last day of "2026-05-31".
 */
const isValidAt = ({ validFrom, validUntil }: Key, date: string) =>
  validFrom <= date && date <= (validUntil ?? date);

/** The user's key of that id, if one can charge with it today. */
export const usableKey = (world: World, { email }: Account, id: string) =>
  world
    .use(keys)
    .of(email)
    .find((key) => key.id === id && !key.disabled && isValidAt(key, toDay(new Date(world.now()))));

operation('getAuthenticators', ({ world, user, query }) => {
  const [uuid, validAt] = [query.get('uuidEmployee'), query.get('validAt')];
  // The uuid is looked up among the user's own employees; without one the user's own keys are
  // listed.
  const holder = uuid ? employeesOf(world, user).find((employee) => employee.uuid === uuid) : user;
  if (!holder) return refuse('Diesen Arbeitnehmer gibt es nicht.', 'employee_not_found');
  // Without validAt, expired keys are listed too. The sort is stable: locked keys go to the end,
  // and otherwise the order of creation stays.
  const rows = world
    .use(keys)
    .of(holder.email)
    .filter((key) => !validAt || isValidAt(key, validAt))
    .toSorted((a, b) => Number(a.disabled) - Number(b.disabled))
    .map(({ id, name, type, disabled, validFrom, validUntil }) => ({
      id,
      name,
      type,
      disabled: disabled ? '1' : '0',
      validFrom: `${validFrom} 00:00:00`,
      validUntil: validUntil && `${validUntil} 23:59:59`,
    }));
  return page(rows, query);
});

const post = { method: 'POST' } as const;

// All installations share one key, until it is locked.
operation(
  'createEmobilityAppAuthenticator',
  ({ world, user, query }) => {
    const { of, add } = world.use(keys);
    // A locked app key is passed over, so the next call after locking creates a fresh one. As long
    // as one is unlocked, repeated calls return the same id.
    const key =
      of(user.email).find(({ type, disabled }) => type === 'app' && !disabled) ??
      add(user.email, query.get('applicationName') ?? 'Lade-App', { type: 'app', validUntil: null });
    return { success: true, data: key.id };
  },
  post,
);

/**
 * A field that is left out leaves that part of the key as it is.
 */
interface Change {
  readonly name?: string;
  readonly disabled?: number;
  readonly holder?: string;
}

/** Changes a key of the user's, or of one of the user's employees. */
function change({ world, user }: Call, id: string | null, { name, disabled, holder }: Change): Envelope {
  const key = [user, ...employeesOf(world, user)]
    .flatMap(({ email }) => world.use(keys).of(email))
    .find((known) => known.id === id);
  if (!key) return refuse('Diesen Zugriffsschlüssel gibt es nicht.', 'authenticator_not_found');
  // Undefined passes, since the name is then not to change; a name of nothing but spaces is
  // refused.
  if (name?.trim() === '') return refuse('Der Name darf nicht leer sein.', 'invalid_name');
  // A locked key can still be renamed.
  if (key.disabled && (disabled || holder))
    return refuse('Dieser Zugriffsschlüssel ist gesperrt.', 'authenticator_disabled');
  if (holder && key.type === 'app')
    return refuse('Der Schlüssel Ihrer App kann nicht weitergegeben werden.', 'authenticator_not_assignable');
  // Every check comes before this first write, so a refused change leaves the key untouched.
  key.name = name?.trim() ?? key.name;
  // Only the number 1 locks; 0 does not unlock.
  key.disabled ||= disabled === 1;
  // The holder is an e-mail address, so this alone moves the key to the other person's list.
  key.holder = holder ?? key.holder;
  return { success: true };
}

operation(
  'changeEmobilityAuthenticatorName',
  (call) => change(call, call.query.get('id'), { name: call.query.get('name') ?? '' }),
  contractPost,
);

operation(
  'disableEmobilityAuthenticator',
  (call) => change(call, call.query.get('authenticatorId'), { disabled: 1 }),
  contractPost,
);

// An employee changes a key through the query; an employer hands one on through the form.
operation(
  'updateEmobilityAuthenticator',
  (call) => {
    const { world, user, query, form } = call;
    if (user.context === 'employee') {
      // Only these two fields are taken from the query's data; a holder sent along does not reach
      // change().
      const { name, disabled } = JSON.parse(query.get('data') ?? '{}') as Change;
      return change(call, query.get('authenticatorId'), { name, disabled });
    }
    const employee = employeesOf(world, user).find(({ id }) => id === form.get('employeeId'));
    return employee
      ? change(call, form.get('authenticatorId'), { holder: employee.email })
      : refuse('Diesen Arbeitnehmer gibt es nicht.', 'employee_not_found');
  },
  post,
);

operation(
  'requestEmobilityAuthenticator',
  ({ world, user }) => {
    const sent = world.use(mails);
    // Both numbers come from the count of mails before this one is added: after three mails they
    // are "LK-2026-1004" and "7331". Mails of other kinds count as well, so the numbers may have
    // gaps.
    const [overPrint, password] = [`LK-2026-${1001 + sent.length}`, String(7310 + 7 * sent.length)];
    world.use(keys).blanks.set(overPrint, password);
    sent.push({
      to: user.email,
      subject: 'Ihre Ladekarte ist unterwegs',
      text: `Aufdruck: ${overPrint}\nPasswort: ${password}`,
    });
    return { success: true };
  },
  post,
);

operation(
  'addEmobilityAuthenticator',
  ({ world, user, query }) => {
    const { blanks, add } = world.use(keys);
    // Typed input is matched in any case and without outer spaces: " lk-2026-0815" finds the demo
    // card.
    const overPrint = query.get('overPrint')?.trim().toUpperCase() ?? '';
    if (!blanks.has(overPrint))
      return refuse('Diese Karte ist unbekannt oder bereits aktiviert.', 'authenticator_not_found');
    if (query.has('password') && query.get('password') !== blanks.get(overPrint))
      return refuse('Das Passwort der Karte ist falsch.', 'wrong_password');
    // Taken out only after the checks, so a wrong password can be corrected, while a second
    // activation finds no card.
    blanks.delete(overPrint);
    add(user.email, overPrint);
    return { success: true, messageLocalized: 'Ihre Karte wurde aktiviert.' };
  },
  post,
);
