/*
 * Draws a labelled icon button and, when it is pressed, hands the topic and the message to the
 * overlay that fits the platform. Both inputs are read at that moment, so the overlay gets their
 * present values.
 */
import { Component, inject, input } from '@angular/core';
import { PopoverInfoComponent } from '@components/popover-info';
import { SquareIconButtonComponent } from '@components/square-icon-button';
import { Overlays } from '@core/overlays/overlays';
import { PlatformService } from '@core/platform/platform-service';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { ColonPipe } from '@core/texts/colon-pipe';
import { TranslatePipe } from '@core/texts/translator';

/** An information icon that opens an explanation: a modal on a phone, a popover elsewhere. */
@Component({
  selector: 'info-button',
  imports: [ClientTextPipe, ColonPipe, SquareIconButtonComponent, TranslatePipe],
  template: `
    <square-icon-button
      icon="lm-info-circle"
      label="{{ 'Hinweis' | translate | colon }} {{ topic() | clientText | translate }}"
      (onClick)="presentPopover($event)"
    />
  `,
})
export class InfoButton {
  /** Source texts, which the edition may word differently. Mark the message with `text()`. */
  readonly topic = input.required<string>();
  /**
   * Passed on as it is: only the topic in the button's label is translated here.
   */
  readonly message = input.required<string>();

  private readonly overlays = inject(Overlays);
  /**
   * Taken once at construction, so a button keeps to one kind of overlay for its whole life.
   */
  private readonly isMobile = inject(PlatformService).isMobile;

  protected async presentPopover(event: Event): Promise<void> {
    const message = this.message();
    // The click event goes along with the popover only, as a modal isn't anchored to the button.
    if (this.isMobile)
      await this.overlays.openModal('information-popover-selector', { title: this.topic(), message });
    else await this.overlays.openPopover(PopoverInfoComponent, { popoverInfo: message }, this.topic(), event);
  }
}
