import { Component, type ElementRef, input, signal, viewChild, viewChildren } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '@components/page-header';
import { SlideShow } from '@components/slide-show';
import type { EvseModel } from '@models/evse';
import { AttachStep, ConfirmStep, FindStep, StartStep } from './sticker-steps';

/** Leads through the steps by which a charging point gets its QR sticker. Opened as a modal. */
@Component({
  selector: 'add-qr-sticker',
  imports: [AttachStep, ConfirmStep, FindStep, IonContent, PageHeader, SlideShow, StartStep],
  template: `
    <page-header heading="Aufkleber anbringen" [hasMenu]="false" [isClosable]="true" />
    <ion-content [scrollY]="false">
      <slide-show [isNextLocked]="true" (slideChanged)="show($event)">
        <div #slide tabindex="-1"><add-qr-sticker-start [evse]="evse()" (done)="next()" /></div>
        <div #slide tabindex="-1"><add-qr-sticker-find (done)="next()" /></div>
        <div #slide tabindex="-1"><add-qr-sticker-attach (done)="next()" /></div>
        <div #slide tabindex="-1">
          <!-- A phone reads any tag that comes near, from the moment it is there. -->
          @if (step() === 3) {
            <add-qr-sticker-confirm [evse]="evse()" />
          }
        </div>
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
export default class AddQrStickerComponent {
  readonly evse = input.required<EvseModel>();

  private readonly slideShow = viewChild.required(SlideShow);
  private readonly slides = viewChildren<ElementRef<HTMLElement>>('slide');
  protected readonly step = signal(0);

  protected next(): void {
    this.slideShow().slideTo(this.step() + 1);
  }

  /** The button that had the focus has left with its slide; the new one takes it once it is no longer inert. */
  protected show(step: number): void {
    this.step.set(step);
    requestAnimationFrame(() => this.slides()[step]?.nativeElement.focus({ preventScroll: true }));
  }
}
