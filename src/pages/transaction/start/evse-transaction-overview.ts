import { CurrencyPipe } from '@angular/common';
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  input,
  linkedSignal,
  signal,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { lastValueFrom, tap } from 'rxjs';
import { NoteAlertComponent } from '../../../components/note-alert';
import { PageHeader } from '../../../components/page-header';
import { PeriodsComponent } from '../../../components/periods';
import { SubunitCurrencyPipe } from '../../../components/pipes/subunit-currency-pipe';
import { ClientResource } from '../../../core/editions/client-resource';
import { Modular } from '../../../core/editions/modular';
import { NavService } from '../../../core/navigation/nav-service';
import { isOffered, PAGE_TABLE } from '../../../core/navigation/page-table';
import { type OpenModal, Overlays } from '../../../core/overlays/overlays';
import { AgbAcceptedService } from '../../../core/session/agb-accepted-service';
import { PaymentResource } from '../../../core/session/payment-resource';
import { SignInChecks } from '../../../core/session/sign-in-checks';
import { UserResource } from '../../../core/session/user-resource';
import { EvseResource } from '../../../core/stations/evse-resource';
import { TariffResource } from '../../../core/stations/tariff-resource';
import { ClientTextPipe } from '../../../core/texts/client-text-pipe';
import { TranslatePipe } from '../../../core/texts/translator';
import type { EvseModel } from '../../../models/evse';
import { NoteType } from '../../../models/screen-enums';
import { getCapabilitiesAvailabilities } from '../../../models/station-capabilities';
import type { TariffModel } from '../../../models/tariff';
import { ChosenEvse, getEvse } from './chosen-evse';
import { SessionStart } from './session-start';
import { StartButton } from './start-button';

/** The server has spelt it both ways. */
const paymentErrors = ['error_no_valid_default_payment_method', 'error_no_valid_dafault_payment_method'];

/** Only some editions have something to say there. */
const specialFeeKey = 'transaction_special_fee';

/** Shows a driver what charging at a point costs, and starts it. */
@Component({
  selector: 'evse-transaction-overview',
  imports: [
    ChosenEvse,
    ClientTextPipe,
    CurrencyPipe,
    IonButton,
    IonContent,
    NoteAlertComponent,
    PageHeader,
    PeriodsComponent,
    StartButton,
    SubunitCurrencyPipe,
    TranslatePipe,
  ],
  templateUrl: './evse-transaction-overview.html',
  styleUrl: './evse-transaction-overview.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class EvseTransactionOverviewComponent {
  /** Either the charging point itself or its id. */
  readonly evse = input<EvseModel>();
  readonly evseId = input<string>();
  readonly roaming = input(false);

  private readonly agbAccepted = inject(AgbAcceptedService);
  private readonly clientText = inject(ClientTextPipe);
  private readonly evseResource = inject(EvseResource);
  private readonly nav = inject(NavService);
  private readonly overlays = inject(Overlays);
  private readonly pages = inject(PAGE_TABLE);
  private readonly sessionStart = inject(SessionStart);
  private readonly signInChecks = inject(SignInChecks);
  private readonly tariffResource = inject(TariffResource);
  protected readonly clientResource = inject(ClientResource);
  protected readonly userResource = inject(UserResource);

  protected readonly NoteType = NoteType;
  protected readonly isModular = inject(Modular).isModular;
  protected readonly specialFeeInfo = this.clientText.hasText(specialFeeKey)
    ? this.clientText.transform(specialFeeKey)
    : '';

  protected readonly shownEvse = linkedSignal(this.evse);
  protected readonly tariff = signal<TariffModel | null>(null);
  protected readonly hasFailed = signal(false);
  /** Without its tariff, a charging point that has one costs something. */
  protected readonly isFree = computed(() => this.tariff()?.isFree ?? !this.hasTariff());
  protected readonly hasTariff = computed(
    () => !!this.shownEvse()?.connectors.some(({ tariff_id }) => tariff_id),
  );
  protected readonly onlyCardChargingAvailable = computed(() => {
    const { app, card } = getCapabilitiesAvailabilities(this.shownEvse()?.capabilities);
    return card && !app;
  });

  private paymentModal: OpenModal<unknown> | undefined;

  constructor() {
    inject(PaymentResource)
      .defaultPaymentMethodSet.pipe(takeUntilDestroyed())
      .subscribe(() => void this.paymentModal?.close());
  }

  protected ionViewWillEnter(): void {
    void this.loadTariff();
  }

  protected async openLoginModal(): Promise<void> {
    const login = await this.overlays.openModal('user-login');
    await login.closed;
    if (this.userResource.isAuthenticated) await this.loadTariff();
  }

  protected readonly confirmCharging = async (): Promise<void> => {
    // Whoever accepts the terms starts again with another tap.
    if (!(await this.agbAccepted.checkCurrentAgbAccepted())) return void this.signInChecks.askToAcceptTerms();
    const { isAccepted, errorCode = '' } = await this.sessionStart.send({
      evse: this.shownEvse()!,
      authenticatorId: await this.userResource.getAppAuthenticatorId(),
      roaming: this.roaming(),
    });
    if (isAccepted) await this.nav.remove('evse-transaction-overview');
    else if (paymentErrors.includes(errorCode)) void this.addPaymentMethod();
  };

  protected async loadTariff(): Promise<void> {
    this.hasFailed.set(false);
    try {
      await this.overlays.whileLoading(async () => {
        const evse = await lastValueFrom(getEvse(this.evseResource, this.evse(), this.evseId()));
        this.shownEvse.set(evse);
        if (!this.userResource.isAuthenticated || !this.hasTariff()) return;
        const tariffs = this.tariffResource.queryCachedTariffById(evse.uid);
        const tariff = await lastValueFrom(tariffs.pipe(tap((found) => this.tariff.set(found))));
        if (!tariff) throw new Error('The tariff was not found.');
      });
    } catch {
      this.hasFailed.set(true);
    }
  }

  /** Closes by itself once there is a method to pay with. */
  private async addPaymentMethod(): Promise<void> {
    if (this.paymentModal || !isOffered(this.pages['user-payment-overview'])) return;
    this.paymentModal = await this.overlays.openModal('user-payment-overview', { isModal: true });
    await this.paymentModal.closed;
    this.paymentModal = undefined;
  }
}
