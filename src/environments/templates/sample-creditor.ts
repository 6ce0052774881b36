import { creditor } from '../edition-record';

/** For editions that collect no money; the identifier is the one published for tests. */
export const sampleCreditor = creditor(
  'Muster GmbH',
  'Musterstraße 1, 12345 Musterstadt',
  'DE98ZZZ09999999999',
);
