import {
  afterNextRender,
  Component,
  DestroyRef,
  ElementRef,
  inject,
  input,
  output,
  signal,
} from '@angular/core';
import type { LocationModel } from '@models/location';
import { LocationRow } from './location-row';

/** How far from the screen rows are made. */
const margin = '1200px 0px';

/** Groups take turns, a frame for each: however fast the user scrolls, the list keeps up with the finger. */
let turn: Promise<unknown> = Promise.resolve();

/**
 * Some neighbours in the list. Their rows are there only while the user is near, so that a list of any length scrolls
 * smoothly; the group keeps the place for them.
 */
@Component({
  selector: 'location-group',
  imports: [LocationRow],
  template: `
    @for (location of locations(); track location.id) {
      <div class="card" role="listitem">
        @if (isNear()) {
          <location-row [location]="location" (chosen)="chosen.emit(location)" />
        }
      </div>
    }
  `,
  styles: `
    :host {
      display: grid;
      grid-template-columns: repeat(var(--columns), minmax(0, 1fr));
      gap: var(--space-m);
      contain: layout style;
    }
    div {
      min-height: 232px;
    }
  `,
  host: { role: 'none', '[style.height.px]': 'isNear() ? null : height()' },
})
export class LocationGroup {
  readonly locations = input.required<readonly LocationModel[]>();
  readonly chosen = output<LocationModel>();

  protected readonly isNear = signal(false);
  private isWanted = false;
  /** px that the rows took when they were last there. */
  protected readonly height = signal<number | null>(null);

  constructor() {
    const element: HTMLElement = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    const destroyRef = inject(DestroyRef);
    afterNextRender(async () => {
      const root = await element.closest('ion-content')!.getScrollElement();
      if (destroyRef.destroyed) return;
      const observer = new IntersectionObserver((entries) => this.follow(entries.at(-1)!), {
        root,
        rootMargin: margin,
      });
      observer.observe(element);
      destroyRef.onDestroy(() => observer.disconnect());
    });
  }

  private follow({ isIntersecting, boundingClientRect: { height } }: IntersectionObserverEntry): void {
    // A page below another one has no size; it comes back as it was.
    if (!height) return;
    if (!isIntersecting && this.isNear()) this.height.set(height);
    this.isWanted = isIntersecting;
    turn = turn.then(() => {
      if (this.isNear() === this.isWanted) return undefined;
      this.isNear.set(this.isWanted);
      return new Promise(requestAnimationFrame);
    });
  }
}
