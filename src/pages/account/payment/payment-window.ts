/*
 * Waits for a loader to deliver a URL, opens it outside the app and follows the window until it is
 * closed. An effect in the constructor makes the first attempt by itself; the button in the
 * template makes later ones through the same open(). The outcome goes into `state`, which together
 * with `linkClicked` decides whether the template shows the text of success, the warning, the link
 * or the button that closes the page.
 */
import { Component, effect, inject, input, signal, untracked } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { LoadState } from '@components/loading/load-state';
import { NoteAlertComponent } from '@components/note-alert';
import { PageHeader } from '@components/page-header';
import { EventBus } from '@core/events';
import type { Loader } from '@core/loading/loader';
import { NavService } from '@core/navigation/nav-service';
import { pageIsShown } from '@core/navigation/page-visits';
import { UserPlace } from '@core/navigation/user-place';
import { OutsideBrowser, windowBlocked } from '@core/platform/outside-browser';
import { PlatformService } from '@core/platform/platform-service';
import { TranslatePipe } from '@core/texts/translator';
import { NoteType } from '@models/screen-enums';

/**
 * The content of a page that opens a provider's page as soon as its URL is known, and then goes: in the installed app
 * at once, in a browser when the window is closed.
 */
@Component({
  selector: 'payment-window',
  imports: [IonButton, IonContent, LoadState, NoteAlertComponent, PageHeader, TranslatePipe],
  template: `
    <page-header heading="Zahlungsmittel" />
    <ion-content>
      <load-state [of]="url()" />
      @if (url().value() !== undefined) {
        <div class="page-form">
          @if (state() === 'blocked') {
            <note-alert role="alert" [type]="NoteType.Warning" [text]="windowBlocked" />
          } @else if (state() === 'open') {
            <p class="lead" role="status">{{ openedText() | translate }}</p>
          }
          @if (linkClicked() && state() === 'open') {
            <ion-button expand="block" (click)="leave()">{{ 'Schliessen' | translate }}</ion-button>
          } @else if (!isDevice || state() === 'blocked' || !url().value()) {
            <p>{{ alternativeText() | translate }}</p>
            <ion-button expand="block" [disabled]="!url().value()" (click)="linkClicked.set(true); open()">
              <span slot="start" class="icon icon-lm-launch" aria-hidden="true"></span>
              {{ buttonLabel() | translate }}
            </ion-button>
          }
        </div>
      }
    </ion-content>
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class PaymentWindow {
  /** Empty where there is no page to open. */
  readonly url = input.required<Loader<string>>();
  readonly openedText = input.required<string>();
  readonly alternativeText = input.required<string>();
  readonly buttonLabel = input.required<string>();

  private readonly browser = inject(OutsideBrowser);
  private readonly events = inject(EventBus);
  private readonly nav = inject(NavService);
  private readonly isShown = pageIsShown();
  private readonly isThere = inject(UserPlace).watch();

  protected readonly isDevice = inject(PlatformService).isDevice;
  protected readonly NoteType = NoteType;
  protected readonly windowBlocked = windowBlocked;
  /**
   * Stays undefined until an attempt has ended, and also when a visit on a device succeeds, since
   * the page then goes at once.
   */
  protected readonly state = signal<'open' | 'blocked' | undefined>(undefined);
  protected readonly linkClicked = signal(false);

  constructor() {
    // Runs again when the URL or the page's visibility changes, until both conditions hold. An
    // empty URL ends here too, so the template then shows its button disabled.
    const first = effect(() => {
      if (!this.url().value() || !this.isShown()) return;
      // Destroyed before opening, so that a reloaded URL or a return to the page does not open a
      // second window.
      first.destroy();
      void untracked(() => this.open());
    });
  }

  protected async open(): Promise<void> {
    // The assertion relies on the callers: the effect returns on an empty URL, and the button is
    // disabled without one.
    const visit = await this.browser.visit(this.url().value()!);
    if (visit && this.isDevice) {
      // The page goes while the provider's page is still open. The event waits for both, so it is
      // not published before that page is closed.
      await Promise.all([this.leave(), visit.closed]);
      return this.events.publish('screen:outdated');
    }
    this.state.set(visit ? 'open' : 'blocked');
    // Without a visit there is nothing to wait for, and the page stays with its warning and
    // button.
    await visit?.closed.then(() => this.leave());
  }

  protected async leave(): Promise<void> {
    // The button and the closing of the window can both lead here. The check keeps the second call
    // from popping another page.
    if (this.isThere()) await this.nav.pop();
  }
}
