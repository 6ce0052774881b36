/*
 * Shows one charging session with its price, readings and coupon. The loader's load makes sure of
 * a session, from the input or by id, and loadFigures then fills the bill and readings signals
 * from which the shown values are computed. While the session runs, refreshSession keeps replacing
 * it, and the response that shows its end also fetches the final figures. The methods share the
 * session signal, and those that use session()! need it to be set first.
 */
import { DecimalPipe, NgTemplateOutlet } from '@angular/common';
import { Component, computed, effect, inject, input, linkedSignal, signal } from '@angular/core';
import { LoadState } from '@components/loading/load-state';
import { PullToRefresh } from '@components/loading/pull-to-refresh';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { lastValueFrom, of, tap } from 'rxjs';
import { NoteAlertComponent } from '@components/note-alert';
import { PageHeader } from '@components/page-header';
import { DefaultValuePipe, KiloPipe, MinutesPipe } from '@components/pipes/value-pipes';
import { ClientResource } from '@core/editions/client-resource';
import { Overlays } from '@core/overlays/overlays';
import { ChargingSessions, unconfirmedStop } from '@core/charging/charging-sessions';
import { TransactionResource } from '@core/charging/transaction-resource';
import { Loader, type Loading } from '@core/loading/loader';
import { repeatWhile } from '@core/loading/repeat-while';
import { action } from '@core/overlays/action';
import { UserResource } from '@core/session/user-resource';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { CurrencyService } from '@core/texts/currency-service';
import { text, TranslatePipe } from '@core/texts/translator';
import { CurrencyField } from '@models/currency-table';
import { NoteType } from '@models/screen-enums';
import { toNumber } from '@models/server-values';
import type { BillingRow, Transaction, TransactionReading } from '@models/transaction';
import { Coupons } from '../coupons';
import { MeterValues } from './meter-values';
import { SessionReadings } from './session-readings';

/** One charging session. While it runs, the page keeps itself current and can stop it. */
@Component({
  selector: 'evse-transaction-details',
  imports: [
    ClientTextPipe,
    DecimalPipe,
    IonButton,
    IonContent,
    IonFooter,
    DefaultValuePipe,
    IonSpinner,
    KiloPipe,
    LoadState,
    PullToRefresh,
    MeterValues,
    MinutesPipe,
    NgTemplateOutlet,
    NoteAlertComponent,
    PageHeader,
    SessionReadings,
    TranslatePipe,
  ],
  templateUrl: './evse-transaction-details.html',
  styleUrl: './evse-transaction-details.css',
})
export default class EvseTransactionDetailsComponent {
  /** The session, where the opener has it. */
  readonly transaction = input<Transaction>();
  /** Else its id or its number. */
  readonly transactionId = input<string | null>();

  private readonly transactionResource = inject(TransactionResource);
  protected readonly userResource = inject(UserResource);
  private readonly sessions = inject(ChargingSessions);
  private readonly currencyService = inject(CurrencyService);
  private readonly overlays = inject(Overlays);
  private readonly clientResource = inject(ClientResource);

  protected readonly NoteType = NoteType;
  protected readonly isDriver = this.clientResource.isDriverApp();
  protected readonly discountInfo = this.clientResource.getDiscountInfoText();

  /** Its value is false when the server says that there is no such session. */
  private readonly loader: Loader<boolean> = new Loader(() => this.load(), { onEveryVisit: true });
  /** The last request for the running session failed: it may have ended since. */
  private readonly isOutdated = signal(false);
  /**
   * Joins both kinds of failure, so a failed refresh shows up although the loader's own load
   * succeeded. The next refresh that brings a session clears isOutdated again.
   */
  protected readonly loading: Loading = {
    value: this.loader.value,
    isLoading: this.loader.isLoading,
    hasFailed: computed(() => this.loader.hasFailed() || this.isOutdated()),
    reload: () => this.loader.reload(),
  };
  /**
   * Follows the input but can also be written: load and refreshSession put sessions here. A new
   * input value replaces what they wrote.
   */
  protected readonly session = linkedSignal(this.transaction);
  protected readonly isRunning = computed(() => !!this.session()?.isRunning());
  /**
   * isRunning goes first because it is false without a session, which session()! relies on. It
   * also ends this state with the session, even if the stop is still listed as 'sent'.
   */
  protected readonly isStopping = computed(
    () => this.isRunning() && this.sessions.stopOf(this.session()!) === 'sent',
  );
  protected readonly readings = signal<readonly TransactionReading[]>([]);
  protected readonly promoQrCode = signal<string | undefined>(undefined);
  /** The newest bill, and whether it is the last one. */
  private readonly bill = signal<(BillingRow & { readonly isFinal: boolean }) | undefined>(undefined);

  /** Drivers see what they are billed, site partners what the session itself says. */
  protected readonly price = computed(() => {
    // Without a bill, or for site partners, the empty object leaves all three undefined and the
    // session's own price counts. With brutto 4.2 and a transaction price of 5, the page shows 4.2
    // until isFinal is true, then 5.
    const { isFinal, invoice, transaction } = (this.isDriver && this.bill()) || {};
    return toNumber(isFinal ? transaction?.price : invoice?.price?.brutto) ?? this.session()?.price;
  });
  /** The price stays provisional until the final bill has come. */
  protected readonly isProvisional = computed(
    () => this.isRunning() || (this.isDriver && this.bill()?.isFinal === false),
  );
  protected readonly costLabel = computed(() => {
    if (this.isProvisional())
      return this.isDriver
        ? text('vsl. Kosten ({{currencyUnit}})')
        : text('vsl. Rückvergütung ({{currencyUnit}})');
    return this.isDriver ? text('TRANSACTION_DETAILS_COSTS') : text('TRANSACTION_DETAILS_REIMBURSEMENT');
  });
  protected readonly currencySymbol = computed(() =>
    this.currencyService.get(
      CurrencyField.UNIT,
      this.bill()?.transaction?.currency ?? this.session()?.currency,
    ),
  );
  protected readonly canStop = computed(
    () => this.isDriver && this.isRunning() && !!this.session()?.remoteStopEnabled,
  );

  constructor() {
    repeatWhile(this.isRunning, 10_000, () => this.refreshSession());
    // Retries a failed load while there is something left to wait for: a session, or figures that
    // are not provisional.
    repeatWhile(
      () => this.loader.hasFailed() && (!this.session() || this.isProvisional()),
      10_000,
      () => this.loader.reload(),
    );
    // Goes on after the session has ended if the driver's bill dates from before the end, so the
    // final price still arrives.
    repeatWhile(this.isProvisional, 60_000, () => this.loadFigures());
    const coupons = inject(Coupons);
    effect(async () => {
      // The session has to be read before the await, since an effect tracks only what is read
      // synchronously. A refreshed session looks for its coupon again.
      const session = this.session();
      if (session) this.promoQrCode.set(await coupons.find(session.id));
    });
  }

  /** The session counts as running until the server says that it has ended. */
  protected readonly stopTransaction = action({
    mayRepeat: true,
    send: () => this.sessions.stop(this.session()!.id),
    success: text(
      'Sie haben den Vorgang beendet. Es kann einige Zeit dauern, bis die Änderung vollständig verarbeitet wurde. Bis dahin erscheint der Ladevorgang weiterhin als aktiv.',
    ),
    failure: text('Leider konnte der Vorgang nicht beendet werden.'),
    unconfirmed: unconfirmedStop,
  });

  protected showBillingDetails(): void {
    void this.overlays.openModal('billingdetails', { transaction: this.session()! });
  }

  protected showQrCode(): void {
    // The keys match the required inputs of QrCouponComponent, so both values must exist before
    // this is called.
    const parameters = { transactionId: this.session()!.id, qrCode: this.promoQrCode()! };
    void this.overlays.openModal('qr-coupon', parameters);
  }

  private async load(): Promise<boolean> {
    // Applies to later loads, when the session is known and may have ended since. The first load
    // skips it, because value is not true yet.
    if (this.loader.value() && this.isRunning()) await this.refreshSession();
    const id = this.transactionId();
    this.session.set(this.session() ?? (id ? await this.sessions.get(id) : undefined));
    if (!this.session()) return false;
    // Set before the figures are awaited, so the session can be shown while they are still
    // loading.
    this.loader.value.set(true);
    await this.loadFigures();
    return true;
  }

  private async refreshSession(): Promise<void> {
    // A failed request and a missing session both become undefined. The old session then stays on
    // the page and is marked as outdated.
    const session = await this.sessions.get(this.session()!.id).catch(() => undefined);
    // A late response must not show a session as running that has ended meanwhile.
    if (!this.isRunning()) return;
    this.isOutdated.set(!session);
    if (!session) return;
    this.session.set(session);
    // The end of the session also ends the 10_000 repetition, so the final figures are fetched
    // here at once.
    if (!session.isRunning()) await this.loadFigures();
  }

  /** Reads bill and meter anew. */
  private async loadFigures(): Promise<void> {
    // Kept for the whole method, because the signal can change during the requests. isFinal is
    // judged by this copy of the reference: a bill requested while the session ran is not final,
    // even if it arrives after the end.
    const session = this.session()!;
    // What was requested while the session ran can arrive after its final figures.
    const isOvertaken = () => session.isRunning() && !this.isRunning();
    // Employees see no price, so a bill that they can't have must not fail the page.
    const bills = this.userResource.isEmployee()
      ? of(undefined)
      : this.transactionResource.getBillingdetails(session);
    // Both requests run side by side and write their own signals, so one can fill its part of the
    // page even if the other fails and the whole call rejects. An overtaken bill is still taken
    // when there is none yet: its isFinal is false, which keeps the price provisional and the
    // repetition going until the final bill comes. Overtaken readings are dropped.
    await Promise.all([
      lastValueFrom(bills).then(
        (bill) =>
          bill &&
          !(isOvertaken() && this.bill()) &&
          this.bill.set({ ...bill, isFinal: !session.isRunning() }),
      ),
      lastValueFrom(
        this.transactionResource
          .getTransactionReadings(session)
          .pipe(tap((readings) => isOvertaken() || this.readings.set(readings))),
      ),
    ]);
  }
}
