import { NgComponentOutlet } from '@angular/common';
import {
  Component,
  effect,
  type ElementRef,
  inject,
  input,
  type Type,
  viewChild,
  viewChildren,
} from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '@components/page-header';
import { SlideShow } from '@components/slide-show';
import { MultiStepService } from '@core/overlays/multi-step-service';

/** A modal that leads through a row of steps. They move it on with `MultiStepService`, and the last one closes it. */
@Component({
  selector: 'multi-step',
  imports: [IonContent, NgComponentOutlet, PageHeader, SlideShow],
  template: `
    <page-header [heading]="title()" [hasMenu]="false" [isClosable]="displayDismissButton()" />
    <ion-content [scrollY]="false">
      <slide-show (slideChanged)="focus($event)">
        @for (component of components(); track component) {
          <div #slide tabindex="-1"><ng-container *ngComponentOutlet="component" /></div>
        }
      </slide-show>
    </ion-content>
  `,
  styles: `
    slide-show {
      height: 100%;
    }
    div {
      outline: none;
    }
  `,
})
export default class MultiStepComponent {
  readonly title = input.required<string>();
  readonly components = input.required<readonly Type<unknown>[]>();
  readonly lockSwipeToNext = input(false);
  readonly lockSwipeToPrev = input(false);
  readonly displayDismissButton = input(false);
  readonly deactivateSwipe = input(false);

  private readonly slideShow = viewChild.required(SlideShow);
  private readonly slides = viewChildren<ElementRef<HTMLElement>>('slide');

  constructor() {
    const multiStepService = inject(MultiStepService);
    effect((onCleanup) => {
      const [slides, next, previous] = [this.slideShow(), this.lockSwipeToNext(), this.lockSwipeToPrev()];
      slides.lockSwipeToNext(next);
      slides.lockSwipeToPrev(previous);
      multiStepService.onMultiStepCreated(slides, next, previous, this.deactivateSwipe());
      onCleanup(() => multiStepService.onMultiStepDestroyed());
    });
  }

  /** The button that had the focus has left with its slide; the new one takes it once it is no longer inert. */
  protected focus(index: number): void {
    requestAnimationFrame(() => this.slides()[index]?.nativeElement.focus({ preventScroll: true }));
  }
}
