import { DecimalPipe, NgTemplateOutlet } from '@angular/common';
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  effect,
  inject,
  input,
  linkedSignal,
  signal,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { filter, firstValueFrom, lastValueFrom, tap } from 'rxjs';
import { NoteAlertComponent } from '../../../components/note-alert';
import { PageHeader } from '../../../components/page-header';
import { MinutesPipe } from '../../../components/pipes/value-pipes';
import { ClientResource } from '../../../core/editions/client-resource';
import { isOffered, PAGE_TABLE } from '../../../core/navigation/page-table';
import { Overlays } from '../../../core/overlays/overlays';
import { Utilities } from '../../../core/overlays/utilities';
import { messageOf } from '../../../core/rest/envelope';
import { ResponseCache } from '../../../core/rest/response-cache';
import {
  activeTransactionKey,
  startedNotice,
  TransactionResource,
} from '../../../core/session/transaction-resource';
import { UserResource } from '../../../core/session/user-resource';
import { AppStorage } from '../../../core/storage/app-storage';
import { ClientTextPipe } from '../../../core/texts/client-text-pipe';
import { CurrencyService } from '../../../core/texts/currency-service';
import { text, TranslatePipe } from '../../../core/texts/translator';
import { CurrencyField } from '../../../models/currency-table';
import { ClientType } from '../../../models/edition-enums';
import { NoteType } from '../../../models/screen-enums';
import type { BillingRow, Transaction, TransactionReading } from '../../../models/transaction';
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
    IonRefresher,
    IonRefresherContent,
    IonSpinner,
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
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class EvseTransactionDetailsComponent {
  /** The session, where the opener has it. */
  readonly transaction = input<Transaction>();
  /** Else its id or its number. */
  readonly transactionId = input<string | number | null>();
  /** Both say that nobody needs to be told of its start. */
  readonly isHistorical = input(false);
  readonly hideNotification = input(false);

  private readonly transactionResource = inject(TransactionResource);
  protected readonly userResource = inject(UserResource);
  private readonly cache = inject(ResponseCache);
  private readonly storage = inject(AppStorage);
  private readonly currencyService = inject(CurrencyService);
  private readonly overlays = inject(Overlays);
  private readonly utilities = inject(Utilities);
  private readonly clientResource = inject(ClientResource);
  private readonly pages = inject(PAGE_TABLE);

  protected readonly NoteType = NoteType;
  protected readonly isDriver = this.clientResource.getClientType() === ClientType.ENDNUTZER;
  protected readonly discountInfo = this.clientResource.getDiscountInfoText();
  protected readonly hasBillingDetails = this.isDriver && isOffered(this.pages.billingdetails);
  private readonly hasCoupons =
    !!this.clientResource.getQrcodePromotion()?.url && isOffered(this.pages['qr-coupon']);

  private readonly isShown = signal(false);
  protected readonly hasFailed = signal(false);
  protected readonly session = linkedSignal(this.transaction);
  protected readonly isRunning = computed(() => !!this.session()?.isRunning());
  /** The server has accepted a stop, which the charging point still has to carry out. */
  protected readonly isStopping = signal(false);
  protected readonly readings = signal<readonly TransactionReading[]>([]);
  protected readonly promoQrCode = signal<string | undefined>(undefined);
  /** The newest bill, and whether it is the last one. */
  private readonly bill = signal<(BillingRow & { readonly isFinal: boolean }) | undefined>(undefined);

  /** Drivers see what they are billed, site partners what the session itself says. */
  protected readonly price = computed(() => {
    const { isFinal, invoice, transaction } = (this.isDriver && this.bill()) || {};
    return (isFinal ? transaction?.price : invoice?.price?.brutto) ?? this.session()?.price;
  });
  /** The price stays provisional until the final bill has come. */
  protected readonly isProvisional = computed(
    () => this.isRunning() || (this.isDriver && this.bill()?.isFinal === false),
  );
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
    this.userResource.userLogin
      .pipe(
        filter(() => this.isShown()),
        takeUntilDestroyed(),
      )
      .subscribe(() => void this.load());

    this.repeat(10_000, this.isRunning, () => this.refreshSession());
    this.repeat(60_000, this.isProvisional, () => this.loadFigures());
    // Long enough for every charging point; one that goes on charging can be stopped again.
    this.repeat(60_000, this.isStopping, async () => this.isStopping.set(false));
    this.repeat(
      5000,
      () => this.hasCoupons && this.isRunning() && !this.promoQrCode(),
      () => this.loadQrCode(),
    );
  }

  ionViewWillEnter(): void {
    this.isShown.set(true);
    void this.load();
  }

  ionViewDidLeave(): void {
    this.isShown.set(false);
  }

  protected async load(refresher?: HTMLIonRefresherElement): Promise<void> {
    this.hasFailed.set(false);
    try {
      if (!this.session()) this.session.set(await this.overlays.whileLoading(() => this.find()));
      if (this.hasCoupons) void this.loadQrCode();
      await this.loadFigures();
      const isNews = this.isRunning() && !this.isHistorical() && !this.hideNotification();
      if (isNews && !refresher && this.isShown()) {
        this.utilities.displayToast(startedNotice, { duration: 30_000, showCloseButton: true });
      }
    } catch {
      this.hasFailed.set(true);
      if (this.userResource.isEmployee() || !this.isShown()) return;
      // With the session on screen only its figures are missing.
      this.utilities.displayToast(
        this.session() ? null : text('Der Ladevorgang konnte nicht gefunden werden.'),
      );
    } finally {
      void refresher?.complete();
    }
  }

  /** The session counts as running until the server says that it has ended. */
  protected async stopTransaction(): Promise<void> {
    const stop = this.transactionResource.stopEmobilityTransaction(this.session()!.id);
    try {
      const answer = await this.overlays.whileLoading(() => firstValueFrom(stop));
      if (!answer.success) throw answer;
      this.isStopping.set(true);
      void this.storage.remove(activeTransactionKey);
      this.utilities.displayToast(
        text(
          'Sie haben den Vorgang beendet. Es kann einige Zeit dauern, bis die Änderung vollständig verarbeitet wurde. Bis dahin erscheint der Ladevorgang weiterhin als aktiv.',
        ),
      );
    } catch (error) {
      console.error(messageOf(error) ?? error);
      this.utilities.displayToast(text('Leider konnte der Vorgang nicht beendet werden.'));
    }
  }

  protected showBillingDetails(): void {
    void this.overlays.openModal('billingdetails', { transaction: this.session() });
  }

  protected showQrCode(): void {
    const parameters = { transactionId: this.session()!.id, qrCode: this.promoQrCode() };
    void this.overlays.openModal('qr-coupon', parameters);
  }

  private async find(): Promise<Transaction> {
    const id = this.transactionId();
    if (!id) throw new Error('No session was passed.');
    return firstValueFrom(this.transactionResource.getEmobilityTransactionById(String(id)));
  }

  private async refreshSession(): Promise<void> {
    const { id } = this.session()!;
    const session = await firstValueFrom(this.transactionResource.getEmobilityTransactionById(id));
    // An answer that was overtaken brings no ended session back.
    if (!this.isRunning()) return;
    this.session.set(session);
    if (session.isRunning()) return;
    this.isStopping.set(false);
    if (this.transactionResource.activeTransactionId === id)
      this.transactionResource.activeTransactionId = null;
    await this.loadFigures();
  }

  /** Reads bill and meter anew. */
  private async loadFigures(): Promise<void> {
    const session = this.session()!;
    await Promise.all([
      lastValueFrom(this.transactionResource.getBillingdetails(session)).then(
        (bill) => bill && this.bill.set({ ...bill, isFinal: !session.isRunning() }),
      ),
      lastValueFrom(
        this.transactionResource
          .getTransactionReadings(session)
          .pipe(tap((readings) => this.readings.set(readings))),
      ),
    ]);
  }

  private async loadQrCode(): Promise<void> {
    const code = await this.cache.get<string>(`transaction-${this.session()!.id}`, 'qr-code-promo');
    if (code) this.promoQrCode.set(code);
  }

  /** Repeats something while the page shows and the condition holds. What fails is tried again at the next turn. */
  private repeat(every: number, condition: () => boolean, action: () => Promise<unknown>): void {
    const isDue = computed(() => this.isShown() && condition());
    effect((onCleanup) => {
      if (!isDue()) return;
      const timer = setInterval(() => void action().catch(() => undefined), every);
      onCleanup(() => clearInterval(timer));
    });
  }
}
