import { computed, effect } from '@angular/core';
import { pageIsShown } from '../navigation/page-visits';

/**
 * Repeats something while the component's page shows and the condition, read from signals, holds. What fails is tried
 * again at the next turn. Called in a constructor.
 */
export function repeatWhile(condition: () => boolean, every: number, work: () => Promise<unknown>): void {
  const isShown = pageIsShown();
  const isDue = computed(() => isShown() && condition());
  effect((onCleanup) => {
    if (!isDue()) return;
    const timer = setInterval(() => void work().catch(() => undefined), every);
    onCleanup(() => clearInterval(timer));
  });
}
