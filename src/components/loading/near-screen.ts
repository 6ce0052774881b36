import { afterNextRender, DestroyRef, Directive, ElementRef, inject, signal } from '@angular/core';

/** How far from the screen content is made. */
const margin = '1200px 0px';

/**
 * For the items of a long list, which make their content only `@if (isNear())`, so that a list of any length opens and
 * scrolls smoothly. Otherwise an item shows a placeholder, and keeps the height that it last had.
 */
@Directive({ host: { '[style.height.px]': 'isNear() ? null : height()' } })
export class NearScreen {
  /** One for each page, as a long list has hundreds of items. */
  private static readonly observers = new WeakMap<HTMLIonContentElement, Promise<IntersectionObserver>>();
  private static readonly items = new WeakMap<Element, NearScreen>();
  /** Those whose content is to be made or dropped. */
  private static readonly waiting = new Set<NearScreen>();
  private static isTakingTurns = false;

  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  readonly isNear = signal(false);
  protected readonly height = signal<number | null>(null);

  constructor() {
    const destroyRef = inject(DestroyRef);
    NearScreen.items.set(this.element, this);
    afterNextRender(async () => {
      const observer = await NearScreen.observerIn(this.element.closest('ion-content')!);
      if (destroyRef.destroyed) return;
      observer.observe(this.element);
      destroyRef.onDestroy(() => {
        observer.unobserve(this.element);
        NearScreen.waiting.delete(this);
      });
    });
  }

  /** The item that is nearest to the top of the screen, those on the screen before all others. */
  static nearest(items: Iterable<NearScreen>): NearScreen | undefined {
    const distances = [...items].map((item) => {
      const { top, bottom } = item.element.getBoundingClientRect();
      return { item, distance: bottom < 0 ? innerHeight - bottom : top };
    });
    return distances.sort((a, b) => a.distance - b.distance).at(0)?.item;
  }

  private static observerIn(content: HTMLIonContentElement): Promise<IntersectionObserver> {
    const create = async () => {
      // The margin would not reach beyond the edge of the scrolling element if the window were the root.
      const root = await content.getScrollElement();
      return new IntersectionObserver(
        (entries) => {
          for (const entry of entries) NearScreen.items.get(entry.target)!.follow(entry);
          if (!NearScreen.isTakingTurns) NearScreen.takeTurn();
        },
        { root, rootMargin: margin },
      );
    };
    const observer = NearScreen.observers.get(content) ?? create();
    NearScreen.observers.set(content, observer);
    return observer;
  }

  /** A frame for each: however fast the user scrolls, the list keeps up with the finger. */
  private static takeTurn(): void {
    const next = NearScreen.nearest(NearScreen.waiting);
    NearScreen.isTakingTurns = !!next;
    if (!next) return;
    NearScreen.waiting.delete(next);
    next.isNear.update((isNear) => !isNear);
    requestAnimationFrame(() => NearScreen.takeTurn());
  }

  private follow({ isIntersecting, boundingClientRect: { height } }: IntersectionObserverEntry): void {
    // A page below another one has no size; it comes back as it was.
    if (!height) return;
    const isWanted = isIntersecting || this.element.contains(document.activeElement);
    if (isWanted === this.isNear()) {
      NearScreen.waiting.delete(this);
      return;
    }
    this.height.set(height);
    NearScreen.waiting.add(this);
  }
}
