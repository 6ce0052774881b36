import { computed, effect } from '@angular/core';
import { pageIsShown } from '../navigation/page-visits';

/** Repeats something at a pause in ms, read from signals, as long as there is one. Called in a constructor. */
export function repeatEvery(pause: () => number | false | undefined, work: () => unknown): void {
  const current = computed(pause);
  effect((onCleanup) => {
    const every = current();
    if (!every) return;
    const timer = setInterval(work, every);
    onCleanup(() => clearInterval(timer));
  });
}

/**
 * The same while the component's page shows and the condition holds. What fails is tried again at the next turn.
 */
export function repeatWhile(condition: () => boolean, every: number, work: () => Promise<unknown>): void {
  const isShown = pageIsShown();
  repeatEvery(
    () => isShown() && condition() && every,
    () => void work().catch(() => undefined),
  );
}
