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
import { EventBus } from '../events';
import { NavService } from './nav-service';
import { UserPlace } from './user-place';

/** Whether the page that the component is, or stands in, is the one on top of its stack. */
export function pageIsShown(): Signal<boolean> {
  const { shownElement } = inject(NavService);
  const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  // The stack of a closed modal still has a page on top.
  const isGone = signal(false);
  inject(DestroyRef).onDestroy(() => isGone.set(true));
  return computed(() => !isGone() && !!shownElement()?.contains(host));
}

/** Whether no page lies below it. A page only ever moves down its stack, when others leave below it. */
export function pageIsFirst(): Signal<boolean> {
  const { depth } = inject(NavService);
  const position = depth();
  return computed(() => Math.min(position, depth()) <= 1);
}

/** Lets the way back close something on the component's page before it leaves the page. */
export function closeOnWayBack(isOpen: () => boolean, close: () => void): void {
  const place = inject(UserPlace);
  const page = inject(NavService).current();
  const element = {};
  const uncover = () => place.uncover(element);
  effect(() => (isOpen() ? untracked(() => place.cover({ element, close, page })) : untracked(uncover)));
  inject(DestroyRef).onDestroy(uncover);
}

/** Runs when the component's page is first shown, each time the user comes back to it, and when it may be outdated. */
export function onEveryVisit(work: () => unknown): void {
  const isShown = pageIsShown();
  const unsubscribe = inject(EventBus).subscribe('screen:outdated', () => isShown() && work());
  inject(DestroyRef).onDestroy(unsubscribe);
  effect(() => {
    if (isShown()) untracked(work);
  });
}
