/*
 * Gives the short and long texts for a currency's main unit and subunit. A lookup takes the
 * currency code first and a CurrencyField value second: CurrencyTable['PLN'].subunit is 'gr'. A
 * code without a row gives undefined.
 */
import type { ValueOf } from './enumeration';

export const CurrencyField = {
  UNIT: 'unit',
  UNIT_LONG_NAME: 'unitLongName',
  SUBUNIT: 'subunit',
  SUBUNIT_LONG_NAME: 'subunitLongName',
} as const;
export type CurrencyField = ValueOf<typeof CurrencyField>;

/**
 * All four parameters are strings, so swapped arguments compile unnoticed. Both short forms come
 * before both long names, unlike the order in CurrencyField.
 */
const currency = (unit: string, subunit: string, unitLongName: string, subunitLongName: string) => ({
  unit,
  subunit,
  unitLongName,
  subunitLongName,
});

/** Symbols and names of the currencies that prices come in, by their ISO 4217 code. */
export const CurrencyTable: Readonly<Record<string, Readonly<Record<CurrencyField, string>>>> = {
  EUR: currency('€', 'ct', 'Euro', 'Cent'),
  PLN: currency('Zł', 'gr', 'Złoty', 'Groszy'),
  CHF: currency('Fr.', 'Rp.', 'Franken', 'Rappen'),
  SEK: currency('Skr', 'Öre', 'Krona', 'Öre'),
  NOK: currency('nkr', 'Ø', 'Krone', 'Øre'),
  GBP: currency('£', 'p', 'Pound', 'Pence'),
  USD: currency('$', 'ct', 'Dollar', 'Cent'),
  CAD: currency('$', 'ct', 'Dollar', 'Cent'),
  AUD: currency('$', 'c', 'Dollar', 'Cent'),
  HUF: currency('Ft', 'f', 'Forint', 'Fillér'),
  NZD: currency('$', 'ct', 'Dollar', 'Cent'),
  MXN: currency('$', 'cts', 'Peso', 'Centavos'),
  ISK: currency('kr', 'a', 'Krone', 'Aurar'),
  CZK: currency('Kč', 'h', 'Krone', 'Haleru'),
  BRL: currency('R$', 'cts', 'Real', 'Centavos'),
  HRK: currency('kn', 'lp', 'Kuna', 'Lipa'),
  DKK: currency('kr.', 'Ø', 'Krone', 'Øre'),
};
