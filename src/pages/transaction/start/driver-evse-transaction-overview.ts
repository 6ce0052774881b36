/*
 * Finds the charging point, shows a driver its price and offers to start it. One loader runs both
 * steps: loadTariff first puts the charging point into shownEvse and then fetches its tariff, and
 * the computed values combine the two. Around the start itself, askForTerms supplies the step for
 * terms not yet accepted, and addPaymentMethod reacts to the error of a missing payment method.
 */
import { CurrencyPipe } from '@angular/common';
import { Component, computed, inject, input, signal } from '@angular/core';
import { LoadState } from '@components/loading/load-state';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { type Observable, of, switchMap, tap } from 'rxjs';
import { NoteAlertComponent } from '@components/note-alert';
import { PageHeader } from '@components/page-header';
import { PeriodsComponent } from '@components/periods';
import { SubunitCurrencyPipe } from '@components/pipes/subunit-currency-pipe';
import { ClientResource } from '@core/editions/client-resource';
import { Modular } from '@core/editions/modular';
import { Loader } from '@core/loading/loader';
import { Overlays } from '@core/overlays/overlays';
import { AgbAcceptedService } from '@core/session/agb-accepted-service';
import { SignInChecks } from '@core/session/sign-in-checks';
import { UserResource } from '@core/session/user-resource';
import { TariffResource } from '@core/stations/tariff-resource';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe } from '@core/texts/translator';
import type { EvseModel } from '@models/evse';
import { NoteType } from '@models/screen-enums';
import { getCapabilitiesAvailabilities } from '@models/station-capabilities';
import type { TariffModel } from '@models/tariff';
import { ChosenEvse, type FindEvse, noSuchEvse } from './chosen-evse';
import { StartButton } from './start-button';

/** The server has spelt it both ways. */
const paymentErrors = ['error_no_valid_default_payment_method', 'error_no_valid_dafault_payment_method'];

/** Only some editions have something to say there. */
const specialFeeKey = 'transaction_special_fee';

/** Shows a driver what charging at a point costs, and starts it. */
@Component({
  selector: 'driver-evse-transaction-overview',
  imports: [
    ChosenEvse,
    ClientTextPipe,
    CurrencyPipe,
    IonButton,
    IonContent,
    LoadState,
    NoteAlertComponent,
    PageHeader,
    PeriodsComponent,
    StartButton,
    SubunitCurrencyPipe,
    TranslatePipe,
  ],
  templateUrl: './driver-evse-transaction-overview.html',
  styleUrl: './driver-evse-transaction-overview.css',
})
export class DriverEvseTransactionOverview {
  /**
   * A function and not a charging point, so loadTariff can ask anew on a later visit and get the
   * current status.
   */
  readonly findEvse = input.required<FindEvse>();

  private readonly agbAccepted = inject(AgbAcceptedService);
  private readonly clientText = inject(ClientTextPipe);
  protected readonly overlays = inject(Overlays);
  private readonly signInChecks = inject(SignInChecks);
  private readonly tariffResource = inject(TariffResource);
  protected readonly clientResource = inject(ClientResource);
  protected readonly userResource = inject(UserResource);

  protected readonly NoteType = NoteType;
  protected readonly isModular = inject(Modular).isModular;
  /**
   * Looked up once, when the page is created. The key is checked first, so editions without such a
   * text get an empty string and not the key itself.
   */
  protected readonly specialFeeInfo = this.clientText.hasText(specialFeeKey)
    ? this.clientText.transform(specialFeeKey)
    : '';

  protected readonly noSuchEvse = noSuchEvse;
  /**
   * Undefined until the first answer has come, null when there is no such charging point. The
   * template can thus tell waiting from not found.
   */
  protected readonly shownEvse = signal<EvseModel | null | undefined>(undefined);
  /** Null where there is no price to show. */
  protected readonly price: Loader<TariffModel | null> = new Loader(() => this.loadTariff(), {
    onEveryVisit: true,
    // The result differs with the sign-in: signed out, loadTariff yields null even for a charging
    // point with a tariff.
    dependsOn: () => this.userResource.isAuthenticated,
    failure: text('Leider ist ein Fehler beim Laden der Preisinformation aufgetreten.'),
  });
  protected readonly tariff = this.price.value;
  /** Without its tariff, a charging point that has one costs something. */
  protected readonly isFree = computed(() => this.tariff()?.isFree ?? !this.hasTariff());
  /**
   * Also false while no charging point is known, and isFree is then true. Both mean something only
   * once shownEvse is set. With a tariff that is not loaded, hasTariff is true and isFree false.
   */
  protected readonly hasTariff = computed(() => !!this.shownEvse()?.hasTariff);
  /**
   * True when a card can start the charging point and the app can't. If neither can, this stays
   * false.
   */
  protected readonly onlyCardChargingAvailable = computed(() => {
    const { app, card } = getCapabilitiesAvailabilities(this.shownEvse()?.capabilities);
    return card && !app;
  });

  /** Whoever accepts the terms starts again with another tap. */
  protected readonly askForTerms = async () =>
    (await this.agbAccepted.checkCurrentAgbAccepted())
      ? undefined
      : () => this.signInChecks.askToAcceptTerms();

  /** The list of payment methods closes by itself once there is one to pay with. */
  protected readonly addPaymentMethod = async (errorCode = '') => {
    // Other error codes, and a call without one, do nothing here. The await keeps the caller
    // waiting until openModal has settled.
    if (paymentErrors.includes(errorCode))
      await this.overlays.openModal('user-payment-overview', { isModal: true });
  };

  /**
   * The charging point is stored before the tariff is requested, so it can be shown even if the
   * price fails to load. No tariff is requested without a charging point, without a tariff on it
   * or without a signed-in user; the loader then gets null, which is a result and not a failure.
   */
  private loadTariff(): Observable<TariffModel | null> {
    return this.findEvse()().pipe(
      tap((evse) => this.shownEvse.set(evse)),
      switchMap((evse) =>
        evse?.hasTariff && this.userResource.isAuthenticated
          ? this.tariffResource.queryCachedTariffById(evse.uid)
          : of(null),
      ),
    );
  }
}
