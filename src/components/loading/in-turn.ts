import { Directive, inject, type OnDestroy, TemplateRef, ViewContainerRef } from '@angular/core';

/** Leaves the rest of a frame to layout and painting. */
const timePerFrame = 8; // ms

/** Makes the items of a long list one after the other, some behind each frame. */
@Directive({ selector: '[inTurn]' })
export class InTurn implements OnDestroy {
  private static readonly waiting = new Set<InTurn>();

  private readonly template = inject<TemplateRef<unknown>>(TemplateRef);
  private readonly container = inject(ViewContainerRef);

  constructor() {
    if (!InTurn.waiting.size) InTurn.goOnBehindFrame();
    InTurn.waiting.add(this);
  }

  ngOnDestroy(): void {
    InTurn.waiting.delete(this);
  }

  /** Made within a frame, items would let it lay out the page twice: for the finger's position and for them. */
  private static goOnBehindFrame(): void {
    requestAnimationFrame(() => setTimeout(() => InTurn.makeSome()));
  }

  private static makeSome(): void {
    const end = performance.now() + timePerFrame;
    try {
      for (const item of InTurn.waiting) {
        InTurn.waiting.delete(item);
        item.container.createEmbeddedView(item.template).detectChanges();
        if (performance.now() > end) break;
      }
    } finally {
      // Also after an item that could not be made.
      if (InTurn.waiting.size) InTurn.goOnBehindFrame();
    }
  }
}
