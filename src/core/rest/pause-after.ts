const longestPause = 60_000; // ms

/** How long to wait, in milliseconds, before asking again a server that has failed so many times. */
export const pauseAfter = (failures: number) => Math.min(1000 * 2 ** failures, longestPause);
