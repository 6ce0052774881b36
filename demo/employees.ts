/*
 * Keeps the staff of the demo employers, with reimbursement rates, home chargers and invitation
 * codes, and offers the operations on them. The state is filled once from the list of firms, with
 * offsets from the current time, so the demo data doesn't age. Reads start from the records a user
 * may see: an employer gets its whole staff, an employee only their own record. Keys between the
 * parts are e-mail addresses, except for home chargers, which point to an employee by UUID. Rates
 * and codes interact with sign-up: redeeming a code both counts its use and adds to the staff.
 */
import { randomInt } from 'node:crypto';
import { type Account, accounts } from './accounts.ts';
import { dayAfter, isDay, timestamp } from './calendar.ts';
import { homeCharger } from './past.ts';
import { batch, type Call, contractGet, contractPost, operation, page, records, refuse } from './rest.ts';
import { billOf, sessions } from './sessions.ts';
import { firms, person, uuidOf } from './staff.ts';
import type { World } from './world.ts';

type Fields = Record<string, unknown>;

export interface Employee {
  readonly id: string;
  readonly uuid: string;
  /** The e-mail address of the employee's own account, under which keys and sessions are kept. Most never sign in. */
  readonly email: string;
  /** The e-mail address of the account that employs. */
  readonly employer: string;
  /** What `getEmployees` tells, to both sides. For who has an account it is that account's `contract` itself. */
  readonly data: Fields;
  /** The own rates in ct/kWh, the oldest first; each ends where the next begins. */
  rates: { readonly value: number; readonly activeFrom: string }[];
}

export interface HomeCharger {
  readonly id: string;
  readonly evseId: string;
  readonly location: Readonly<Record<'name' | 'street' | 'houseNumber' | 'postcode' | 'city', string>>;
  /** The e-mail address of the account that has registered it. */
  readonly employer: string;
  /**
   * Null means that it is assigned to nobody; then only the employer gets to see it.
   */
  readonly uuidEmployee: string | null;
  readonly activeFrom: string;
  readonly activeUntil: string | null;
}

type InviteCode = {
  readonly id: string;
  readonly employer: string;
  readonly code: string;
  readonly keyword: string;
  /**
   * Goes up with each redemption until it reaches `maxNumberOfUsing`.
   */
  numberOfUsing: number;
  readonly maxNumberOfUsing: number;
  readonly createdAt: string;
  readonly deletedAt: string | null;
};

/** A code of the demo employer with which anybody can register. */
export const demoInviteCode = 'TEAM2026';

const maxRateKey = 'emobility.maxReimbursementValue';
/**
 * The bound of `randomInt` is exclusive and must equal the length of the alphabet, 23. Letters
 * have to be capitals, since `redeemInviteCode` turns what is typed into capitals before
 * comparing.
 */
const newCode = () => Array.from({ length: 8 }, () => 'ACDEFHKLMNPRTUVWXY34679'[randomInt(23)]).join('');

/** Who works for whom, at which rate, with which home charger, and who is invited. */
export const employees = (world: World) => {
  const list: Employee[] = [];
  const homeChargers: HomeCharger[] = [];
  const codes: InviteCode[] = [];
  /** In ct/kWh, by employer. */
  const maxRates = new Map<string, number>();

  // The default ID counts everybody in the list, including those who brought an account's ID:
  // after the demo employee with 4203 comes 7002, not 7001.
  function add(employer: string, email: string, data: Fields, id = 7001 + list.length): Employee {
    const employee = { id: String(id), uuid: uuidOf(email), email, employer, data, rates: [] };
    list.push(employee);
    return employee;
  }

  /** Adds somebody who can sign in. The account keeps what it knows already. */
  function hire(employer: string, { id, email, contract }: Account, fields: Fields): Employee {
    // What the contract has wins over `fields`, except for an empty company, which would otherwise
    // hide the employer's. Assigning in place keeps `data` and the account's contract one object,
    // so later changes to either show in both.
    Object.assign(contract, { ...fields, ...contract, company: contract.company || fields.company });
    return add(employer, email, contract, id);
  }

  function addCode(
    code: Pick<InviteCode, 'employer' | 'keyword' | 'maxNumberOfUsing'> & Partial<InviteCode>,
  ) {
    const fresh = { code: newCode(), numberOfUsing: 0, createdAt: timestamp(world.now()), deletedAt: null };
    // The newest code goes to the front, while IDs still rise from 301. Values in `code` override
    // the fresh ones, which is how the demo data sets its own dates and counts.
    codes.unshift({ id: String(301 + codes.length), ...fresh, ...code });
  }

  /** Registers a charging point at an employee's home, from now on. */
  function addHomeCharger(
    charger: Pick<HomeCharger, 'employer' | 'uuidEmployee' | 'evseId' | 'location'> & Partial<HomeCharger>,
  ): void {
    const id = String(5001 + homeChargers.length);
    // The given fields come last, so a charger may replace the default period.
    homeChargers.push({ id, activeFrom: timestamp(world.now()), activeUntil: null, ...charger });
  }

  // Read once, so that all dates below are counted from the same moment.
  const now = world.now();
  const rate = (value: number, daysAgo: number) => ({ value, activeFrom: dayAfter(now, -daysAgo) });
  for (const firm of firms) {
    const employer = firm.account;
    maxRates.set(employer, 42);
    // The number decides who has which rates. Apart from the demo employee, 0, 6 and 12 have two,
    // of which the second is 32 or 34.5 ct; 3 has one of 30 ct, 9 one of 36 ct; 1, 2 and 4 have
    // none and fall under the default.
    for (let n = 0; n < firm.headcount; n++) {
      // Only the first employee of the first firm can sign in from the start; for the others this
      // is false.
      const own = firm === firms[0] && n === 0 && world.use(accounts).find('arbeitnehmer@demo.example');
      const fields = { ...person(firm, n, now), ...(own && { emailPrivate: 'ayla@post.example' }) };
      const employee = own ? hire(employer, own, fields) : add(employer, fields.emailBusiness, fields);
      // Read back from the employee, because for the demo employee the contract's name and address
      // have replaced the generated ones.
      const data = employee.data as typeof fields;
      // The past sessions at home are priced at 30 ct.
      if (own) employee.rates.push(rate(27, 900), rate(30, 800));
      else if (n % 6 === 0) employee.rates.push(rate(29, 260), rate(n % 4 ? 34.5 : 32, 75));
      else if (n % 3 === 0) employee.rates.push(rate(27 + (n % 11), 260));
      // Every fourth employee, from number 0 on, has a home charger.
      if (n % 4) continue;
      const { firstname, surname, street, houseNumber, zip: postcode, city } = data;
      // The demo employee's charger takes the ID of the point in `homeCharger`, so that both mean
      // the same one. Numbers 8, 20 and so on end with the employee's own record, the others 700
      // days ahead or more.
      addHomeCharger({
        employer,
        uuidEmployee: employee.uuid,
        evseId: own ? homeCharger.point.id : `DE*LAD*EH${employee.id}*1`,
        location: { name: `Wallbox ${firstname} ${surname}`, street, houseNumber, postcode, city },
        activeFrom: data.activeFrom,
        activeUntil: n % 12 === 8 ? data.activeUntil : `${dayAfter(now, 700 + n)} 23:59:59`,
      });
    }
  }

  const employer = firms[0].account;
  const teams = ['Vertrieb Süd', 'Kundendienst', 'Auszubildende', 'Montage Würzburg', 'Geschäftsleitung'];
  // Runs from the oldest code to the newest, 520 to 40 days ago, as `addCode` puts each in front.
  // The remainder keeps the uses within the maximum: number 1 has 7 % 6 = 1 of 5, number 5 has 35
  // % 6 = 5 of 5 and is spent. Numbers 3, 9, 15 and 21 were deleted 30 days after they were made.
  for (let n = 0; n < 25; n++) {
    const maxNumberOfUsing = [1, 5, 10, 25][n % 4];
    addCode({
      employer,
      keyword: teams[n % teams.length],
      maxNumberOfUsing,
      numberOfUsing: (n * 7) % (maxNumberOfUsing + 1),
      createdAt: `${dayAfter(now, -520 + n * 20)} 09:30:00`,
      deletedAt: n % 6 === 3 ? `${dayAfter(now, -490 + n * 20)} 16:05:00` : null,
    });
  }
  const createdAt = `${dayAfter(now, -6)} 08:15:00`;
  // Added last, so it heads the list, with the ID 326.
  addCode({ employer, code: demoInviteCode, keyword: 'Neue Kollegen', maxNumberOfUsing: 500, createdAt });

  return {
    list: list as readonly Employee[],
    homeChargers: homeChargers as readonly HomeCharger[],
    codes: codes as readonly InviteCode[],
    maxRates,
    hire,
    addCode,
    addHomeCharger,
  };
};

/** The employees whose data a user gets: an employer its own, an employee nobody else. */
export const employeesOf = (world: World, { email }: Account) =>
  world.use(employees).list.filter((employee) => [employee.employer, employee.email].includes(email));

/** The same for home chargers. */
function homeChargersOf(world: World, user: Account): HomeCharger[] {
  // An employee finds their charger by UUID, an employer by its own address, which also covers
  // chargers without an employee.
  const uuids = employeesOf(world, user).map(({ uuid }) => uuid);
  return world
    .use(employees)
    .homeChargers.filter(
      ({ employer, uuidEmployee }) => employer === user.email || uuids.includes(uuidEmployee!),
    );
}

/**
 * Uses an invitation code once, and employs the account that `open` makes. For a code that is unknown, deleted or
 * spent, no account is opened and there is no employee.
 */
export function redeemInviteCode(world: World, code: string, open: () => Account): Employee | undefined {
  const { codes, hire } = world.use(employees);
  const invitation = codes.find((known) => known.code === code.trim().toUpperCase());
  if (!invitation || invitation.deletedAt || invitation.numberOfUsing >= invitation.maxNumberOfUsing) return;
  // Beyond this point the code is valid. `open` mustn't be called earlier, or a refused code would
  // leave an account behind.
  invitation.numberOfUsing++;
  const since = timestamp(world.now());
  // An employer that isn't among the demo firms has its company name in its contract only.
  const company =
    firmOf(invitation.employer)?.company ?? world.use(accounts).find(invitation.employer)?.contract.company;
  return hire(invitation.employer, open(), { company, activeFrom: since, modificationDate: since });
}

const firmOf = (employer: string) => firms.find(({ account }) => account === employer);

function requestedEmployees({ world, user, query }: Call): Employee[] {
  const uuid = query.get('uuidEmployee');
  // The UUID narrows down what the user may see, so that of another firm's employee gives an empty
  // list.
  return employeesOf(world, user).filter((employee) => !uuid || employee.uuid === uuid);
}

/**
 * Digits only: no sign, no decimals, and neither empty nor missing.
 */
const isWhole = (text: string | null) => /^\d+$/.test(text ?? '');
const noEmployer = refuse('Diese Funktion steht nur Arbeitgebern zur Verfügung.', 'access_denied');

operation('getEmployees', (call) =>
  page(
    requestedEmployees(call).map(({ id, uuid, data }) => ({ ...data, id, uuid })),
    call.query,
  ),
);

operation('getEmployeeReimbursementValues', (call) => {
  const { world, user, query } = call;
  const day = query.get('validAt');
  // A rate ends the day before the next begins: with starts on 2026-01-01 and 2026-04-01, the
  // first ends on 2026-03-31. Counting from noon keeps a change of the clocks from shifting the
  // day.
  const rows = requestedEmployees(call).flatMap(({ id, uuid, rates }) =>
    rates.map(({ value, activeFrom }, at) => ({
      id: `${id}-${activeFrom}`,
      reimbursementValue: value.toFixed(2),
      activeFrom,
      activeUntil: rates[at + 1] ? dayAfter(Date.parse(`${rates[at + 1].activeFrom}T12:00`), -1) : null,
      employee: { uuidEmployee: uuid },
    })),
  );
  // An employer without staff has no record to take the address from, so its own is used.
  const employer = employeesOf(world, user).at(0)?.employer ?? user.email;
  // Days in the form "YYYY-MM-DD" compare correctly as text. A rate without an end holds for any
  // day from its start on.
  return page(
    rows.filter(({ activeFrom, activeUntil }) => !day || (activeFrom <= day && day <= (activeUntil ?? day))),
    query,
    {
      defaultReimbursementValue: firmOf(employer)?.defaultRate ?? 30,
      maximalEmployerReimbursementValue: world.use(employees).maxRates.get(employer)?.toFixed(2) ?? null,
      currency: 'EUR',
    },
  );
});

const months = new Intl.DateTimeFormat('de', { month: 'long', year: 'numeric' });

operation('getEmployeeReimbursements', ({ world, user, query }) => {
  const owners = employeesOf(world, user).map(({ email }) => email);
  // Sessions are kept by e-mail address. One that is still to be completed isn't reimbursed yet.
  const atHome = world
    .use(sessions)
    .where(
      ({ isHome = false, owner, completedAt }) =>
        isHome && owners.includes(owner) && completedAt <= world.now(),
    );
  return records(
    batch(atHome, query).map((session) => {
      // The amounts come from the session's bill, not from the employee's `rates`; the price per
      // unit is in ct.
      const { invoice, transaction } = billOf(session);
      return {
        id: session.id,
        createdAt: new Date(session.startedAt).toISOString(),
        month: months.format(session.startedAt),
        consumption: invoice.usagePrice.usage,
        consumptionUnit: 'kWh',
        price: transaction.price,
        currency: transaction.currency,
        pricePerUnit: invoice.usagePrice.transaction,
        pricePerUnitUnit: 'ct',
      };
    }),
  );
});

operation(
  'setReimbursementValue',
  ({ world, user, form }) => {
    const employee = world.use(employees).list.find(({ email }) => email === user.email);
    const value = Number(form.get('reimbursementValue'));
    const activeFrom = form.get('activeFrom') ?? '';
    if (!employee || !isWhole(form.get('reimbursementValue'))) return refuse('Der Wert ist ungültig.');
    // The maximum itself is allowed. If the employer has set none, any whole number passes.
    if (value > (world.use(employees).maxRates.get(employee.employer) ?? Infinity))
      return refuse('Der Wert liegt über dem Höchstwert Ihres Arbeitgebers.');
    // A phone in another time zone can be a day behind.
    if (!isDay(activeFrom) || activeFrom < dayAfter(world.now(), -1))
      return refuse('Der Tag darf nicht in der Vergangenheit liegen.');
    // Replaces every rate that begins on this day or later, which keeps the list in order and each
    // day unique. With rates from January and June, a new one from April leaves January and April.
    employee.rates = [
      ...employee.rates.filter((rate) => rate.activeFrom < activeFrom),
      { value, activeFrom },
    ];
    return { success: true };
  },
  { method: 'POST', contexts: ['employee'] },
);

operation(
  'getContractSettings',
  ({ world, user }) => {
    const value = world.use(employees).maxRates.get(user.email)?.toFixed(2) ?? null;
    const description = 'Der Höchstwert gilt für alle Erstattungswerte, die ab jetzt eingetragen werden.';
    // Keyed by the account's ID and then by the setting. The value is a text with two decimals, or
    // null if there is no maximum.
    return { success: true, data: { [user.id]: { [maxRateKey]: { value, description } } } };
  },
  contractGet,
);

operation(
  'setContractSettings',
  ({ world, user, form }) => {
    if (!user.contract.isEmployer || form.get('contractId') !== String(user.id)) return noEmployer;
    const value = (JSON.parse(form.get('json') ?? '{}') as Fields)[maxRateKey];
    // The JSON has to hold a number, although reading gives a text. 0 and 200 are both allowed.
    if (typeof value !== 'number' || value < 0 || value > 200)
      return refuse('Der Wert muss zwischen 0 und 200 liegen.', 'invalid_setting');
    // Rates that were entered before stay as they are, even above the new maximum.
    world.use(employees).maxRates.set(user.email, value);
    return { success: true };
  },
  contractPost,
);

operation(
  'getEmployerCodes',
  ({ world, user, query }) =>
    page(
      world.use(employees).codes.flatMap(({ employer, ...code }) => (employer === user.email ? [code] : [])),
      query,
    ),
  contractGet,
);

operation(
  'createInviteCode',
  ({ world, user, form }) => {
    if (!user.contract.isEmployer) return noEmployer;
    const keyword = form.get('keyword')?.trim();
    // Anything but a whole number becomes 0, which the checks below refuse just like a real 0.
    const [count, maxNumberOfUsing] = ['numberOfCodes', 'maxNumberUsing'].map((name) =>
      isWhole(form.get(name)) ? Number(form.get(name)) : 0,
    );
    if (!keyword) return refuse('Bitte geben Sie eine Bezeichnung an.');
    if (!maxNumberOfUsing) return refuse('Ein Code muss mindestens einmal nutzbar sein.');
    if (!count || count > 100) return refuse('Es können 1 bis 100 Codes auf einmal erstellt werden.');
    // Starts after all checks, so either all codes are made or none. Each call draws a code of its
    // own.
    for (let n = 0; n < count; n++)
      world.use(employees).addCode({ employer: user.email, keyword, maxNumberOfUsing });
    return { success: true };
  },
  contractPost,
);

operation('getEmployeeHomeCharger', ({ world, user, query }) =>
  page(
    homeChargersOf(world, user).map(({ id, evseId, location, uuidEmployee, activeFrom, activeUntil }) => ({
      id,
      evseId,
      location,
      uuidEmployee,
      activeFrom,
      activeUntil,
      createdAt: activeFrom,
    })),
    query,
  ),
);
