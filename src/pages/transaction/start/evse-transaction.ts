import { DatePipe, DecimalPipe } from '@angular/common';
import { Component, effect, inject, input, untracked } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonProgressBar } from '@ionic/angular/ion-progress-bar';
import {
  catchError,
  EMPTY,
  first,
  firstValueFrom,
  map,
  mergeMap,
  Subject,
  take,
  takeUntil,
  tap,
  timeout,
  timer,
} from 'rxjs';
import { PageHeader } from '@components/page-header';
import { ClientResource } from '@core/editions/client-resource';
import { NavService } from '@core/navigation/nav-service';
import { pageIsShown } from '@core/navigation/page-visits';
import { Overlays } from '@core/overlays/overlays';
import { Utilities } from '@core/overlays/utilities';
import { FollowedSession, hasComeOf, type SentStart } from '@core/charging/followed-session';
import { type StartFigures, TransactionResource } from '@core/charging/transaction-resource';
import { text, TranslatePipe } from '@core/texts/translator';
import type { EvseModel } from '@models/evse';
import type { Transaction } from '@models/transaction';
import { Coupons } from '../coupons';
import { SessionStop } from '../session-stop';
import { EvseTransactionHeaderComponent } from './evse-transaction-header';
import { SessionStart } from './session-start';

const pollEvery = 5000; // ms
const polls = 25;
const responseWithin = 15_000; // ms

/** Waits until the server lists the session that the user has started. */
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
  private readonly followedSession = inject(FollowedSession);
  private readonly nav = inject(NavService);
  private readonly overlays = inject(Overlays);
  private readonly sessionStart = inject(SessionStart);
  private readonly sessionStop = inject(SessionStop);
  private readonly transactionResource = inject(TransactionResource);
  private readonly utilities = inject(Utilities);

  protected readonly instruction = this.clientResource.isChildClientFrom('orvanta')
    ? text(
        'Der Ladevorgang wird gestartet. Bitte achten Sie ggf. auf weitere Informationen an der Ladesäule oder in Ihrer App.',
      )
    : text(
        'Bitte verbinden Sie den Ladepunkt mit Ihrem Auto. Der Ladevorgang wird anschließend automatisch gestartet.',
      );

  private readonly left = new Subject<void>();
  private readonly isShown = pageIsShown();

  constructor() {
    effect((onCleanup) => {
      if (!this.isShown()) return;
      untracked(() => void this.checkTransactions());
      onCleanup(() => this.left.next());
    });
  }

  protected async dismiss(popPrevious = false): Promise<void> {
    await this.nav.pop();
    if (popPrevious) await this.nav.pop();
  }

  private async checkTransactions(): Promise<void> {
    let hasLastResponse = false;
    const started = await firstValueFrom(
      timer(pollEvery, pollEvery).pipe(
        take(polls),
        takeUntil(this.left),
        // A request that was sent before the page was left still counts.
        mergeMap((poll) =>
          this.transactionResource.getRunningTransactions().pipe(
            timeout(responseWithin),
            tap(() => (hasLastResponse ||= poll === polls - 1)),
            catchError(() => EMPTY),
          ),
        ),
        map((sessions) =>
          sessions
            .filter((session) => session.runsAs(this.start()) && !this.sessionStop.of(session))
            // If no new session has come by the last response, the car charges with the one from before the start.
            .find((session) => hasLastResponse || hasComeOf(session, this.start())),
        ),
        first(Boolean, undefined),
      ),
    );
    if (started) await this.handOver(started);
    else if (this.isShown()) await this.giveUp(hasLastResponse);
  }

  private async handOver(session: Transaction): Promise<void> {
    if (!this.isShown()) return this.followedSession.follow(session);
    await this.sessionStart.showSession(session, ['evse-transaction']);
    await this.openPromotionModal(session.id);
  }

  /** The app goes on looking for the session in the background. */
  private async giveUp(isCertain: boolean): Promise<void> {
    await this.dismiss();
    if (isCertain) this.utilities.displayToast(text('Es wurde kein Ladevorgang gestartet.'));
    else this.sessionStart.tellUnconfirmed();
  }

  private async openPromotionModal(transactionId: string): Promise<void> {
    const qrCode = await this.coupons.request(transactionId, this.evse().id);
    if (qrCode) await this.overlays.openModal('qr-coupon', { transactionId, qrCode });
  }
}
