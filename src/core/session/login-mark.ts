import { localStore } from '../storage/local-store';

const key = 'loginMark';
const nobody = '-';

/** The mark that goes with what this tab knows of the login. */
let known = localStore.getItem(key);
let follow = () => {};

const mark = (owner: string) => localStore.setItem(key, (known = `${owner} ${Math.random()}`));
const ownerOf = (mark: string | null) => mark?.split(' ')[0];

/** Compares the marks at each call, as no event tells that somebody has cleared the browser's storage. */
function hasChangedElsewhere(): boolean {
  const hasChanged = localStore.getItem(key) !== known;
  if (hasChanged) {
    follow();
    // The tab is on its way: to begin anew with each further change would only hold it up.
    follow = () => {};
  }
  return hasChanged;
}

/**
 * All tabs share the stored login. Its mark changes with every sign-in, which names its edition, and with every
 * sign-out: before anything is cleared, so that no tab goes on with a login that is being taken apart.
 */
export const loginMark = {
  begin: (editionId = '') => mark(editionId),
  /** For a login that was stored without one: without a mark nobody would notice that it has gone. */
  ensure(editionId?: string): void {
    if (known === null) mark(editionId ?? '');
  },
  end: () => mark(nobody),

  /** What is still stored belongs to a user who has signed out. */
  hasEnded: () => ownerOf(localStore.getItem(key)) === nobody,

  /** Whether what this tab knows of the login still holds. */
  isKnown: () => !hasChangedElsewhere(),

  /** Whether the stored token is the one that this tab knows, and not another edition's. */
  allowsToken(editionId: string | undefined): boolean {
    const owner = ownerOf(known);
    return !hasChangedElsewhere() && (!owner || owner === editionId);
  },

  whenChangedElsewhere(listener: () => void): void {
    follow = listener;
    // A page that the browser has put aside hears of no change.
    for (const event of ['storage', 'pageshow']) addEventListener(event, hasChangedElsewhere);
    hasChangedElsewhere();
  },
};
