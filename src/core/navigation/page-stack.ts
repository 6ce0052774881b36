import {
  Component,
  type ComponentRef,
  effect,
  inject,
  Injector,
  untracked,
  viewChild,
  ViewContainerRef,
} from '@angular/core';
import { FocusKeeper } from './focus-keeper';
import { NavService, OWN_PAGE, type ShownPage } from './nav-service';

/**
 * Draws a stack: the page on top and, hidden beneath it, those that the user has left there as they were. The others
 * are made when the way back reaches them.
 */
@Component({
  selector: 'page-stack',
  template: `<ng-container #place />`,
})
export class PageStack {
  private readonly nav = inject(NavService);
  private readonly focusKeeper = inject(FocusKeeper);
  private readonly injector = inject(Injector);
  private readonly place = viewChild.required('place', { read: ViewContainerRef });

  private readonly drawn = new Map<ShownPage, ComponentRef<unknown>>();
  private pages: readonly ShownPage[] = [];

  constructor() {
    effect(() => {
      const pages = this.nav.pages();
      untracked(() => this.draw(pages));
    });
  }

  private draw(pages: readonly ShownPage[]): void {
    const before = this.pages;
    const top = pages.at(-1);
    this.pages = pages;
    if (!top || top === before.at(-1)) return this.tidy();
    const goesBack = before.includes(top);
    const element = this.elementOf(top, goesBack);
    element.classList.remove('ion-page-hidden');
    // Ionic's elements have their content with the next frame, and only then can it have the focus.
    requestAnimationFrame(() => this.focusKeeper.enter());
    if (goesBack) void this.move(this.elementOf(before.at(-1)!), 'leaves');
    else if (before.includes(pages.at(-2)!)) void this.move(element, 'enters');
    // Another part of the app takes the place of the last one at once.
    else this.tidy();
  }

  /** Lets a page come or go over the one beneath. */
  private async move(element: HTMLElement, how: 'enters' | 'leaves'): Promise<void> {
    const { pages } = this;
    // One that is left while it still comes turns round.
    for (const animation of element.getAnimations()) animation.reverse();
    element.classList.add(how);
    await Promise.allSettled(element.getAnimations().map(({ finished }) => finished));
    element.classList.remove('enters');
    if (how === 'leaves') element.classList.add('ion-page-hidden');
    // The last of several that move at once has the others put away.
    if (pages === this.pages) this.tidy();
  }

  private tidy(): void {
    for (const [page, view] of this.drawn) {
      if (page !== this.pages.at(-1)) this.elementOf(page).classList.add('ion-page-hidden');
      if (this.pages.includes(page)) continue;
      this.drawn.delete(page);
      // Its end must not hold up the frame in which another page comes.
      view.changeDetectorRef.detach();
      setTimeout(() => view.destroy());
    }
  }

  private elementOf(page: ShownPage, isBelow = false): HTMLElement {
    const view = this.drawn.get(page) ?? this.make(page, isBelow);
    return view.location.nativeElement as HTMLElement;
  }

  private make(page: ShownPage, isBelow: boolean): ComponentRef<unknown> {
    const { component, inputs } = this.nav.viewOf(page);
    const view = this.place().createComponent(component, {
      index: isBelow ? this.pages.filter((each) => this.drawn.has(each)).length : undefined,
      injector: Injector.create({
        providers: [{ provide: OWN_PAGE, useValue: page }],
        parent: this.injector,
      }),
    });
    for (const [name, value] of Object.entries(inputs)) view.setInput(name, value);
    (view.location.nativeElement as HTMLElement).classList.add('ion-page');
    this.drawn.set(page, view);
    return view;
  }
}
