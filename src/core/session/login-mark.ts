import { localStore } from '../storage/local-store';

const key = 'loginMark';

/** The mark that goes with what this tab knows of the login. */
let known = localStore.getItem(key);

const hasChangedElsewhere = () => localStore.getItem(key) !== known;

/** All tabs share the stored login. Its mark changes with every sign-in and sign-out, and names its edition. */
export const loginMark = {
  renew(editionId = ''): void {
    known = `${editionId} ${Math.random()}`;
    localStore.setItem(key, known);
  },

  /** Whether the stored token is the one that this tab knows, and not another edition's. */
  allowsToken(editionId: string | undefined): boolean {
    const owner = known?.split(' ')[0];
    return !hasChangedElsewhere() && (!owner || owner === editionId);
  },

  whenChangedElsewhere(follow: () => void): void {
    const check = () => hasChangedElsewhere() && follow();
    // A page that the browser has put aside hears of no change.
    for (const event of ['storage', 'pageshow']) addEventListener(event, check);
    check();
  },
};
