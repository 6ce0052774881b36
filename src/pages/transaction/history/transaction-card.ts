/*
 * Presents one session that the parent passes in and keeps no state of its own about a stop. The
 * stop goes to ChargingSessions, and isStopping reads the outcome back from there, so a card
 * created anew for the same session shows the same state. A stop that fails publishes
 * 'screen:outdated' instead of changing the card. The price label is decided by the parent as
 * well.
 */
import { CurrencyPipe, DatePipe, DecimalPipe } from '@angular/common';
import { Component, inject, input, computed } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { DefaultValuePipe, KiloPipe, MinutesPipe } from '@components/pipes/value-pipes';
import { RecordCard } from '@components/record-card';
import { ChargingSessions, unconfirmedStop } from '@core/charging/charging-sessions';
import { ClientResource } from '@core/editions/client-resource';
import { EventBus } from '@core/events';
import { NavService } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { Overlays } from '@core/overlays/overlays';
import { UserResource } from '@core/session/user-resource';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { ColonPipe } from '@core/texts/colon-pipe';
import { text, TranslatePipe } from '@core/texts/translator';
import type { Transaction } from '@models/transaction';

/** One session in the list. A tap anywhere opens its details, and a site partner can stop it here. */
@Component({
  selector: 'transaction-card',
  imports: [
    ClientTextPipe,
    ColonPipe,
    CurrencyPipe,
    DatePipe,
    DecimalPipe,
    DefaultValuePipe,
    IonButton,
    KiloPipe,
    MinutesPipe,
    RecordCard,
    TranslatePipe,
  ],
  templateUrl: './transaction-card.html',
  styleUrl: './transaction-card.css',
})
export class TransactionCardComponent {
  readonly transaction = input.required<Transaction>();
  /** Without it the price is not shown. */
  readonly priceLabel = input<string>();
  private readonly clientResource = inject(ClientResource);
  private readonly events = inject(EventBus);
  private readonly nav = inject(NavService);
  private readonly overlays = inject(Overlays);
  private readonly sessions = inject(ChargingSessions);
  private readonly userResource = inject(UserResource);

  protected readonly isChoosable = !this.userResource.isEmployee();
  /**
   * Both conditions must hold, the partner app and the edition's own switch. They are read once
   * when the card is created, so a later change doesn't reach a card that already exists.
   */
  protected readonly mayStop =
    this.clientResource.isPartnerApp() && this.clientResource.getLppEnableStartStopTransaction();
  /**
   * Compares with 'sent' alone, so a stop that is overdue or unconfirmed gives false and doesn't
   * count as under way.
   */
  protected readonly isStopping = computed(() => this.sessions.stopOf(this.transaction()) === 'sent');

  protected readonly stopTransaction = action({
    mayRepeat: true,
    confirm: () =>
      this.overlays.ask({
        title: text('Möchten Sie diesen Ladevorgang wirklich beenden?'),
        confirm: text('Ja'),
        cancel: text('Nein'),
      }),
    waiting: text('Ladevorgang wird beendet.'),
    // The id is read when the stop is sent, so it belongs to the session the card holds at that
    // moment.
    send: () => this.sessions.stop(this.transaction().id),
    success: text('Ladevorgang wird beendet.'),
    // It may have ended by itself.
    failure: () => void this.events.publish('screen:outdated'),
    unconfirmed: unconfirmedStop,
  });

  protected openDetails(): void {
    const { transactionId } = this.transaction();
    void this.nav.push('evse-transaction-details', { transactionId });
  }
}
