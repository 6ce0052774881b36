/*
 * Turns a server row into a home charging point with real dates and a location object that is
 * there even when the row has none.
 */
import { toDate } from './server-values';

/** A charging point at an employee's home. */
export interface Homecharger {
  readonly id: string;
  readonly evseId?: string;
  readonly location: Readonly<
    Partial<Record<'name' | 'street' | 'houseNumber' | 'postcode' | 'city', string>>
  >;
  readonly uuidEmployee?: string | null;
  readonly activeFrom: Date | null;
  readonly activeUntil: Date | null;
}

type Row = Partial<Pick<Homecharger, 'evseId' | 'location' | 'uuidEmployee'>> &
  Readonly<Record<string, unknown>>;

/**
 * Defaults and conversions follow the spread, since the later property wins. With an empty
 * location, reading its city gives undefined instead of throwing.
 */
export const toHomecharger = (row: Row, id: string): Homecharger => ({
  ...row,
  id,
  location: row.location ?? {},
  activeFrom: toDate(row['activeFrom']),
  activeUntil: toDate(row['activeUntil']),
});
