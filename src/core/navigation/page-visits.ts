import {
  computed,
  DestroyRef,
  effect,
  ElementRef,
  inject,
  type Signal,
  signal,
  untracked,
} from '@angular/core';
import { NavService } from './nav-service';

/** Whether the page that the component is, or stands in, is the one on top of its stack. */
export function pageIsShown(): Signal<boolean> {
  const { shownElement } = inject(NavService);
  const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  // The stack of a closed modal still has a page on top.
  const isGone = signal(false);
  inject(DestroyRef).onDestroy(() => isGone.set(true));
  return computed(() => !isGone() && !!shownElement()?.contains(host));
}

/** Runs when the component's page is first shown, and each time the user comes back to it. */
export function onEveryVisit(work: () => unknown): void {
  const isShown = pageIsShown();
  effect(() => {
    if (isShown()) untracked(work);
  });
}
