import { computed, DestroyRef, effect, inject, type Signal, untracked } from '@angular/core';
import { EventBus } from '../events';
import { Absences } from '../platform/absences';
import { ConnectivityService } from '../platform/connectivity-service';
import { NavService, OWN_PAGE } from './nav-service';
import { UserPlace } from './user-place';

/** Whether the page that the component is, or stands in, is the one on top of its stack. */
export function pageIsShown(): Signal<boolean> {
  const nav = inject(NavService);
  const page = inject(OWN_PAGE, { optional: true });
  return computed(() => !!page && nav.current() === page);
}

/** Whether no page lies below it. */
export function pageIsFirst(): Signal<boolean> {
  const nav = inject(NavService);
  const page = inject(OWN_PAGE);
  return computed(() => nav.pages()[0] === page);
}

/** Lets the way back close something on the component's page before it leaves the page. */
export function closeOnWayBack(isOpen: () => boolean, close: () => void): void {
  const place = inject(UserPlace);
  const page = inject(OWN_PAGE);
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

/**
 * Runs when the user comes back from a long absence from the app. A page that lies below others by then has its turn
 * when it shows again, and a phone that still connects when it has.
 */
export function afterAbsence(work: () => unknown, isShown: () => boolean = pageIsShown()): void {
  const { returnedAt } = inject(Absences);
  const connectivity = inject(ConnectivityService);
  let seen = untracked(returnedAt);
  effect(() => {
    if (!isShown() || seen === returnedAt() || !connectivity.isOnline()) return;
    seen = returnedAt();
    untracked(work);
  });
}
