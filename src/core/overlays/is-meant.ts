const meantAfter = 1000; // ms
let inFrontSince = -meantAfter;
let wasMeant = true;
addEventListener('focus', () => (inFrontSince = performance.now()));
const judge = () => (wasMeant = performance.now() - inFrontSince >= meantAfter);
addEventListener('pointerdown', judge, { capture: true });
// Tab can lead back into the window just before.
addEventListener('keydown', () => (wasMeant = true), { capture: true });

/**
 * Whether the last tap was meant for the app: another site can put its window over the app's and close it on the first
 * press of a double click.
 */
export const isMeant = () => wasMeant;
