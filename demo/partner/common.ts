import { batch, type Envelope, refuse } from '../rest.ts';

/** Also for a location of somebody else's. */
export const unknownSite = refuse('Diesen Standort gibt es nicht.');

/** A page of one of the lists that repeat each id among the data. */
export const pageWithIds = (rows: readonly { readonly id: string }[], query: URLSearchParams): Envelope => ({
  success: true,
  data: { records: batch(rows, query).map((data) => ({ id: data.id, data })) },
});
