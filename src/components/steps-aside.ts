import { afterEveryRender, DestroyRef, Directive, ElementRef, inject, signal } from '@angular/core';
import { fromEvent, Subscription } from 'rxjs';

/** How far a finger moves without meaning it. */
const tremor = 8; // px
/** The end of a page has room for what floats over it. */
const endRoom = 72; // px

/**
 * For what floats over a page: it gives way while the user reads on, and is back as soon as they turn round or reach
 * the end. The host's styles say what `aside` looks like.
 */
@Directive({ host: { '[class.aside]': 'isAside()' } })
export class StepsAside {
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  protected readonly isAside = signal(false);

  private content: HTMLIonContentElement | null | undefined;
  private scrolling = Subscription.EMPTY;

  constructor() {
    // A page can change its content, as between map and list.
    afterEveryRender({ read: () => void this.follow() });
    inject(DestroyRef).onDestroy(() => this.scrolling.unsubscribe());
  }

  private async follow(): Promise<void> {
    const content = this.element.closest('page-stack > *')?.querySelector('ion-content');
    if (content === this.content) return;
    this.content = content;
    this.scrolling.unsubscribe();
    this.isAside.set(false);
    const scroller = await content?.getScrollElement();
    if (!scroller || content !== this.content) return;
    let before = scroller.scrollTop;
    this.scrolling = fromEvent(scroller, 'scroll').subscribe(() => {
      const { scrollTop, scrollHeight, clientHeight } = scroller;
      if (Math.abs(scrollTop - before) < tremor) return;
      const isAtEnd = scrollTop <= 0 || scrollTop + clientHeight > scrollHeight - endRoom;
      this.isAside.set(scrollTop > before && !isAtEnd);
      before = scrollTop;
    });
  }
}
