import { localStore } from '../storage/local-store';

const key = 'hasNewTerms';

/** Set while the signed-in user has not accepted the terms in force; the next start signs them out. */
export const newTermsFlag = {
  isSet: () => localStore.getItem(key) !== null,
  set: () => localStore.setItem(key, 'true'),
  remove: () => localStore.removeItem(key),
};
