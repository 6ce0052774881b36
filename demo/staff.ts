/** The people with whom the demo's firms begin. */
import { createHash } from 'node:crypto';
import { dayAfter } from './calendar.ts';
import { streets } from './regions.ts';

/**
 * What `person` derives a firm's employees from.
 */
export interface Firm {
  /** The e-mail address of the account that employs. */
  readonly account: string;
  /**
   * Its first letter goes into an employee's first reference field: with "Ritterbach" and
   * "Albrecht", number 0 gets "WÜ-RA 100E".
   */
  readonly company: string;
  readonly domain: string;
  /**
   * Also shifts the choice of names, so that firms do not start with the same people: number 0 is
   * Hanna Albrecht with 124 and Greta Haas with 58.
   */
  readonly headcount: number;
  /** In ct/kWh. */
  readonly defaultRate: number;
}

export const firms: readonly Firm[] = [
  {
    account: 'arbeitgeber@demo.example',
    company: 'Ritterbach Haustechnik GmbH',
    domain: 'ritterbach.example',
    headcount: 124,
    defaultRate: 30,
  },
  {
    account: 'standort@demo.example',
    company: 'Hoogland Parkhäuser GmbH',
    domain: 'hoogland.example',
    headcount: 58,
    defaultRate: 28,
  },
];

/**
 * Splits at every single space, so double names need a hyphen.
 */
const words = (text: string) => text.split(' ');
const women = words('Anna Birgit Carla Defne Elke Franziska Greta Hanna Ines Johanna Katrin Lea Marie-Luise');
const men = words('Anton Bernd Cem Daniel Erik Florian Georg Henrik Igor Jan Karl-Heinz Lukas Matteo');
/**
 * The space at the end of each piece is needed, or "Lindner" and "Möller" would become one name.
 */
const surnames = words(
  'Albrecht Baumgärtner Celik Dietrich Engelhardt Fuchs Grabowski Hartmann Imhof Jäger Kowalczyk Lindner ' +
    'Möller Neumann Oberländer Petrović Quandt Reuter Schulze-Hohenfeld Thalmann Ulrich Vogt Winkler Yildiz ' +
    'Zimmermann Brückner Eckstein Haas Krämer Nguyen Seidel',
);
const departments = ['Vertrieb', 'Kundendienst', 'Montage', 'Einkauf', 'Planung', 'Verwaltung'];
/**
 * The town listed twice gets two of every five employees.
 */
const towns = [
  ['97998', 'Lindfurt'],
  ['97074', 'Würzburg'],
  ['97998', 'Lindfurt'],
  ['97318', 'Kitzingen'],
  ['97199', 'Ochsenfurt'],
];

/**
 * Starts over at the end of the list; n must be a whole number and not negative.
 */
const pick = <T>(choices: readonly T[], n: number) => choices[n % choices.length];
/**
 * Makes a name fit for a mail address: "Jäger" becomes "jaeger" and "Petrović" becomes "petrovic".
 * The umlauts have to come first, since the second step splits off their dots, which the last one
 * drops without adding an "e".
 */
const plain = (name: string) =>
  name
    .toLowerCase()
    .replace(/[äöü]/g, (umlaut) => `${umlaut.normalize('NFD')[0]}e`)
    .normalize('NFD')
    .replace(/[^a-z-]/g, '');

/** The same for the same e-mail address, in every world. */
export const uuidOf = (email: string) =>
  createHash('sha1')
    .update(email)
    .digest('hex')
    .replace(/^(.{8})(.{4}).(.{3}).(.{3})(.{12}).*/, '$1-$2-4$3-a$4-$5');

/** The record of a firm's nth employee. As in life, some have left fields empty. */
export function person({ company, domain, headcount }: Firm, n: number, now: number) {
  const isWoman = n % 2 === 0;
  // With 13 first names for either sex and 31 surnames, a full name returns only after 2 × 13 × 31
  // = 806 employees. Up to that headcount the business addresses built from it are unique; lists
  // whose lengths share a factor would repeat sooner.
  const firstname = pick(isWoman ? women : men, n * 5 + headcount);
  const surname = pick(surnames, n * 7 + headcount);
  const [zip, city] = pick(towns, n);
  return {
    salutation: isWoman ? 2 : 1,
    firstname,
    surname,
    company,
    street: pick(streets, n * 11),
    houseNumber: String(1 + ((n * 17) % 68)),
    zip,
    city,
    countryId: 48,
    emailBusiness: `${plain(firstname)}.${plain(surname)}@${domain}`,
    emailPrivate: n % 3 ? null : `${plain(surname)}${60 + (n % 39)}@post.example`,
    ...(n % 7 !== 3 && { phoneBusinessAreaCode: '0931', phoneBusiness: String(4_700_100 + n) }),
    ...(n % 4 === 0 && { phoneHomeAreaCode: '0931', phoneHome: String(880_000 + n * 713) }),
    ...(n % 5 !== 4 && { phoneMobileAreaCode: '0171', phoneMobile: String(3_920_000 + n) }),
    activeFrom: `${dayAfter(now, -900 + n * 5)} 00:00:00`,
    activeUntil: n % 6 === 2 ? `${dayAfter(now, 90 + n * 4)} 23:59:59` : null,
    modificationDate: `${dayAfter(now, -3 - ((n * 13) % 200))} ${10 + (n % 8)}:${10 + (n % 50)}:00`,
    additionalInfo: n % 10 === 1 ? 'Dienstwagen auch zur privaten Nutzung' : '',
    referenceField1: n % 8 === 5 ? '' : `WÜ-${company[0]}${surname[0]} ${100 + n * 7}E`,
    referenceField2: `${pick(departments, n)} / ${4100 + (n % departments.length) * 10}`,
  };
}
