import { Component, DestroyRef, effect, ElementRef, inject, signal, ViewEncapsulation } from '@angular/core';
import { outputFromObservable, takeUntilDestroyed, toObservable } from '@angular/core/rxjs-interop';
import { debounceTime, fromEvent } from 'rxjs';
import type { Slides } from '@core/overlays/multi-step-service';

/** How long the row must rest before the slide on screen counts as chosen. */
const restTime = 80; // ms

/** Shows its child elements one at a time; the user swipes between them, the program calls `slideTo`. */
@Component({
  selector: 'slide-show',
  template: `<ng-content />`,
  styles: `
    slide-show {
      display: flex;
      overflow: auto hidden;
      scroll-snap-type: x mandatory;
      scrollbar-width: none;
    }
    slide-show.still {
      overflow-x: hidden;
    }
    slide-show > * {
      flex: 0 0 100%;
      overflow-y: auto;
      scroll-snap-align: start;
      scroll-snap-stop: always;
    }
    slide-show > [hidden] {
      display: none;
    }
  `,
  host: { '[class.still]': 'isOnlyExternal() || previousIsLocked()' },
  encapsulation: ViewEncapsulation.None,
})
export class SlideShow implements Slides {
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly active = signal(0);
  private readonly nextIsLocked = signal(false);
  protected readonly previousIsLocked = signal(false);
  protected readonly isOnlyExternal = signal(false);

  /** Where the program has sent the row, until it rests. */
  private destination: HTMLElement | undefined;

  /** The number of the slide on screen, counted from 0. */
  readonly slideChanged = outputFromObservable(toObservable(this.active));

  constructor() {
    fromEvent(this.element, 'scroll')
      .pipe(debounceTime(restTime), takeUntilDestroyed())
      .subscribe(() => this.comeToRest());

    // Only the slide on screen can be used; with the next one locked, a swipe has nowhere to go.
    const settle = () => {
      for (const [index, slide] of this.slides.entries()) {
        slide.inert = index !== this.active();
        slide.hidden = index > this.active() && this.nextIsLocked();
      }
    };
    effect(settle);
    const content = new MutationObserver(settle);
    content.observe(this.element, { childList: true });
    inject(DestroyRef).onDestroy(() => content.disconnect());
  }

  get activeIndex(): number {
    return this.active();
  }

  get length(): number {
    return this.slides.length;
  }

  slideTo(index: number): void {
    const slide = this.slides[index];
    if (!slide) return;
    this.active.set(index);
    slide.hidden = false;
    if (index !== this.slideOnScreen()) this.destination = slide;
    const isCalm = matchMedia('(prefers-reduced-motion: reduce)').matches;
    slide.scrollIntoView({ behavior: isCalm ? 'instant' : 'smooth', block: 'nearest', inline: 'start' });
  }

  lockSwipeToNext(locked: boolean): void {
    this.nextIsLocked.set(locked);
  }

  lockSwipeToPrev(locked: boolean): void {
    this.previousIsLocked.set(locked);
  }

  onlyExternal(locked: boolean): void {
    this.isOnlyExternal.set(locked);
  }

  private get slides(): readonly HTMLElement[] {
    return [...this.element.children] as HTMLElement[];
  }

  /** Ends the way to a slide that the program has chosen, also when a stutter or a turn of the phone has stopped it. */
  private comeToRest(): void {
    this.destination?.scrollIntoView({ behavior: 'instant', block: 'nearest', inline: 'start' });
    this.destination = undefined;
    this.active.set(this.slideOnScreen());
  }

  private slideOnScreen(): number {
    const { left, width } = this.element.getBoundingClientRect();
    return this.slides.findIndex((slide) => slide.getBoundingClientRect().left >= left - width / 2);
  }
}
