/*
 * Keeps the user on a waiting page until ChargingSessions reports what became of the start in the
 * start input. One effect tells ChargingSessions whether somebody is watching, a second one reads
 * the outcome. An object means that a session was found and leads to its details, a string means
 * that waiting has ended without one. Both effects follow signals, so leaving the page or coming
 * back to it changes what they do.
 */
import { DatePipe, DecimalPipe } from '@angular/common';
import { Component, effect, inject, input, signal, untracked } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonProgressBar } from '@ionic/angular/ion-progress-bar';
import { PageHeader } from '@components/page-header';
import { ClientResource } from '@core/editions/client-resource';
import { NavService } from '@core/navigation/nav-service';
import { pageIsShown } from '@core/navigation/page-visits';
import { Overlays } from '@core/overlays/overlays';
import { Utilities } from '@core/overlays/utilities';
import { ChargingSessions } from '@core/charging/charging-sessions';
import type { SentStart } from '@core/charging/charging-state';
import type { StartFigures } from '@core/charging/transaction-resource';
import { text, TranslatePipe } from '@core/texts/translator';
import type { EvseModel } from '@models/evse';
import type { Transaction } from '@models/transaction';
import { Coupons } from '../coupons';
import { EvseTransactionHeaderComponent } from './evse-transaction-header';
import { unconfirmedStart } from './start-button';

/** Waits for the session that the user has started. */
@Component({
  selector: 'evse-transaction',
  imports: [
    DatePipe,
    DecimalPipe,
    EvseTransactionHeaderComponent,
    IonButton,
    IonContent,
    IonProgressBar,
    PageHeader,
    TranslatePipe,
  ],
  templateUrl: './evse-transaction.html',
  styleUrl: './evse-transaction.css',
})
export default class EvseTransactionComponent {
  readonly evse = input.required<EvseModel>();
  readonly start = input.required<SentStart>();
  readonly data = input<StartFigures>();

  private readonly clientResource = inject(ClientResource);
  private readonly coupons = inject(Coupons);
  private readonly nav = inject(NavService);
  private readonly overlays = inject(Overlays);
  private readonly sessions = inject(ChargingSessions);
  private readonly utilities = inject(Utilities);

  protected readonly instruction = this.clientResource.isChildClientFrom('orvanta')
    ? text(
        'Der Ladevorgang wird gestartet. Bitte achten Sie ggf. auf weitere Informationen an der Ladesäule oder in Ihrer App.',
      )
    : text(
        'Bitte verbinden Sie den Ladepunkt mit Ihrem Auto. Der Ladevorgang wird anschließend automatisch gestartet.',
      );

  private readonly isShown = pageIsShown();
  private readonly isLeadingOn = signal(false);

  constructor() {
    // The cleanup runs before each new run and when the page is destroyed, so isAwaited cannot
    // stay true after the page has gone.
    effect((onCleanup) => {
      this.sessions.isAwaited.set(this.isShown());
      onCleanup(() => this.sessions.isAwaited.set(false));
    });
    // A found session leaves the effect alive, because the navigation may be given up and then has
    // to be tried again. The other outcomes are final, so the effect is destroyed before giveUp
    // runs, which keeps its message from appearing twice. The handlers run untracked so that
    // signals they read do not become triggers.
    const waiting = effect(() => {
      // Whoever goes back while another page loads gives that up, and waits on.
      const isWaiting = this.isShown() && !this.isLeadingOn() && this.nav.stack().pages === this.nav.pages();
      const outcome = isWaiting && this.sessions.outcomeOf(this.start());
      if (!outcome) return;
      if (typeof outcome === 'object') return untracked(() => void this.showSession(outcome));
      waiting.destroy();
      untracked(() => void this.giveUp(outcome));
    });
  }

  protected async dismiss(popPrevious = false): Promise<void> {
    await this.nav.pop();
    if (popPrevious) await this.nav.pop();
  }

  private async showSession(session: { transactionId: string; transaction?: Transaction }): Promise<void> {
    const { transactionId } = session;
    // While this is true the effect does not count as waiting, so the same outcome cannot start a
    // second navigation.
    this.isLeadingOn.set(true);
    await this.nav.replace(['evse-transaction'], 'evse-transaction-details', session);
    this.isLeadingOn.set(false);
    // Still being shown means that the replacement did not happen: the page goes on waiting and no
    // coupon is requested. Otherwise the coupon modal opens over the details, provided that a code
    // came back.
    if (this.isShown()) return;
    const qrCode = await this.coupons.request(transactionId, this.evse().id);
    if (qrCode) await this.overlays.openModal('qr-coupon', { transactionId, qrCode });
  }

  /** The app goes on looking for the session in the background. */
  private async giveUp(reason: 'none' | 'unconfirmed'): Promise<void> {
    // The page is popped first, so the message appears after the return to the page before.
    await this.dismiss();
    if (reason === 'none') this.utilities.displayToast(text('Es wurde kein Ladevorgang gestartet.'));
    else this.utilities.displayOutcome(unconfirmedStart, { duration: 10_000 });
  }
}
