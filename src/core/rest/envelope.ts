/** The form of every response of the REST API but the downloads. */
export interface Envelope<T = unknown> {
  readonly success?: boolean;
  readonly data?: T;
  /** A message in the user's language, shown as it is. */
  readonly messageLocalized?: string;
  readonly errorCode?: string;
  readonly errors?: readonly Pick<Envelope, 'errorCode' | 'messageLocalized'>[];
}

/** Turns a response into what the app works with. It throws when the response lacks that. */
export type Reader<T> = (envelope: Envelope) => T;

export const isRecord = (value: unknown): value is Readonly<Record<string, unknown>> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Hands a value on; without one the response, or the row, is unreadable. */
export function required<T>(value: T | null | undefined, name: string): T {
  if (value === null || value === undefined || value === '') throw new Error(`The response lacks ${name}.`);
  return value;
}

/** Reads `data` that is a token or an id. */
export const readId: Reader<string> = ({ data }) =>
  required(typeof data === 'string' || typeof data === 'number' ? String(data) : null, 'its id');

/** Reads a response whose `success` is the answer to a question. */
export const readYesOrNo: Reader<boolean> = ({ success }) =>
  required(typeof success === 'boolean' ? success : null, 'success');

/** Reads `data` that is one record. */
export const readRecord =
  <Row, T>(toModel: (row: Row) => T): Reader<T> =>
  ({ data }) =>
    toModel(required(isRecord(data) ? data : null, 'its record') as Row);

/** Reads `data` that is a list. A row for which `toModel` throws is left out. */
export const readList =
  <Row, T>(toModel: (row: Row) => T): Reader<T[]> =>
  ({ data }) =>
    toModels(data, toModel);

/** Reads `data.records`, the form of lists that take `offset` and `limit`. */
export const readRecords =
  <Row, T>(toModel: (row: Row, id: string) => T): Reader<T[]> =>
  ({ data }) =>
    toModels(isRecord(data) && data.records, (entry: Entry<Row>) =>
      toModel(required(entry.data, 'data'), String(entry.id ?? '')),
    );

/** A record as the server wraps it. */
export interface Entry<Row> {
  readonly id?: string | number | null;
  readonly data: Row;
}

const rowCounts = new WeakMap<readonly unknown[], number>();

/** How many rows the response had that a list was read from, with those left out: what the server's offsets count. */
export const countRows = (models: readonly unknown[]) => rowCounts.get(models) ?? models.length;

/** One bad row costs that row. A list of nothing but bad rows is no empty list: it is unreadable. */
function toModels<Row, T>(rows: unknown, toModel: (row: Row) => T): T[] {
  if (!Array.isArray(rows)) throw new Error('The response lacks its list.');
  const models = (rows as Row[]).flatMap((row) => {
    try {
      return [toModel(row)];
    } catch (error) {
      console.warn('A row of the response is left out.', error);
      return [];
    }
  });
  if (rows.length && !models.length) throw new Error('No row of the response can be read.');
  rowCounts.set(models, rows.length);
  return models;
}
