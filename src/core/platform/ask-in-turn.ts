import { inTurn } from '../rest/in-turn';

/** Asks the user for a permission. While one question is open, Android drops any other unseen. */
export const askInTurn = <T>(ask: () => Promise<T>) => inTurn('permission', ask);
