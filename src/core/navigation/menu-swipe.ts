import { computed, Injectable, signal } from '@angular/core';

/** The side menus open with a swipe, except while something on a page needs the swipes itself. */
@Injectable({ providedIn: 'root' })
export class MenuSwipe {
  private readonly holders = signal(0);
  readonly isEnabled = computed(() => !this.holders());

  /** Keeps the swipes from the menus until the returned function is called. */
  hold(): () => void {
    this.holders.update((count) => count + 1);
    return () => this.holders.update((count) => count - 1);
  }
}
