/*
 * Offers the user's keys in a form and reserves the charging point given by evseId for the chosen
 * one. The Loader fetches the keys and whether a payment is set up, startReservation either runs
 * the action or just closes the modal, and the action sends the request through
 * ReservationService. After a success the modal closes before the closing message appears; a
 * refusal and an unconfirmed outcome each get a message of their own.
 */
import { formatDate } from '@angular/common';
import { Component, inject, input } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { lastValueFrom } from 'rxjs';
import { SelectField } from '@components/forms/select-field';
import { SubmitButton } from '@components/forms/submit-button';
import { LoadState } from '@components/loading/load-state';
import { PageHeader } from '@components/page-header';
import { AuthenticatorResource } from '@core/authenticators/authenticator-resource';
import { EventBus } from '@core/events';
import { Loader } from '@core/loading/loader';
import { action } from '@core/overlays/action';
import { Overlays } from '@core/overlays/overlays';
import { PaymentResource } from '@core/payment/payment-resource';
import { UserResource } from '@core/session/user-resource';
import { text, TranslatePipe, Translator } from '@core/texts/translator';
import type { EvseModel } from '@models/evse';
import { ReservationService } from './reservation-service';

/**
 * Ten minutes are 600,000 ms, so a reservation sent at 14:00:00 asks for 14:10:00.
 */
const reserveFor = 10 * 60_000; // ms

const refused = {
  title: text('Reservierung nicht erfolgreich'),
  message: text('Bei der Reservierung ist etwas schief gelaufen! Bitte versuchen Sie es später erneut.'),
};
/**
 * Kept apart from the refusal because the reservation may exist all the same, and a blind second
 * attempt could meet a point that is already reserved.
 */
const unconfirmed = {
  title: text('Reservierung nicht bestätigt'),
  message: text('Bitte prüfen Sie den Status des Ladepunkts, bevor Sie es erneut versuchen.'),
};

/** Lets a free charging point wait for one of the user's keys. */
@Component({
  selector: 'reservation-overview',
  imports: [
    IonContent,
    IonFooter,
    LoadState,
    PageHeader,
    ReactiveFormsModule,
    SelectField,
    SubmitButton,
    TranslatePipe,
  ],
  templateUrl: './reservation-overview.html',
})
export default class ReservationOverviewComponent {
  readonly evseId = input.required<string>();
  readonly evse = input<EvseModel>();
  readonly locationId = input<number>();
  /** Without it nothing is reserved. */
  readonly isUpdating = input(false);

  private readonly authenticatorResource = inject(AuthenticatorResource);
  private readonly events = inject(EventBus);
  private readonly overlays = inject(Overlays);
  private readonly paymentResource = inject(PaymentResource);
  private readonly reservationService = inject(ReservationService);
  private readonly translator = inject(Translator);
  private readonly userResource = inject(UserResource);

  protected readonly form = new FormGroup({
    cardId: new FormControl<string | null>(null, Validators.required),
  });

  /**
   * Both requests run side by side, and one that fails makes the whole load fail. lastValueFrom
   * waits until the stream of keys completes and takes its final value.
   */
  protected readonly account = new Loader(async () => {
    const [canPay, authenticators] = await Promise.all([
      this.paymentResource.hasValidDefaultPayment(),
      lastValueFrom(this.authenticatorResource.queryCachedAuthenticators()),
    ]);
    return { canPay, keys: authenticators.map(({ id, name }) => ({ value: id, label: name })) };
  });

  protected startReservation(): void {
    void (this.isUpdating() ? this.confirmReservation() : this.dismiss());
  }

  private readonly confirmReservation = action({
    isCostly: true,
    form: () => this.form,
    // The end is formatted in the device's local time, as the service expects, and is fixed before
    // the wait for the app's authenticator id. That id isn't used here, but if fetching it fails,
    // no reservation is sent. The form must be valid by now, since cardId starts as null and the
    // assertion doesn't check it.
    send: async () => {
      const until = formatDate(Date.now() + reserveFor, 'yyyy-MM-dd HH:mm:ss', 'en-US');
      await this.userResource.getAppAuthenticatorId();
      return this.reservationService.startEmobilityReservation(this.evseId(), this.form.value.cardId!, until);
    },
    success: ({ messageLocalized }) => messageLocalized,
    // The date shown is the server's, or the requested end where the server names none. It is
    // appended as it comes, without formatting.
    apply: async ({ reservationEndDate }) => {
      this.events.publish('screen:outdated');
      await this.dismiss();
      const message = this.translator.translate(
        text('Der ausgewählte Ladepunkt wurde erfolgreich reserviert. Diese Reservierung ist gültig bis'),
      );
      await this.overlays.tell({
        title: text('Reservierung erfolgreich'),
        message: `${message} ${reservationEndDate}`,
        confirm: 'OK',
      });
    },
    failure: () => this.tell(refused),
    unconfirmed: () => this.tell(unconfirmed),
  });

  /**
   * Resolves to false for both outcomes, which is what the action receives from its failure and
   * unconfirmed handlers.
   */
  private async tell(outcome: typeof refused): Promise<false> {
    await this.overlays.tell({ ...outcome, confirm: 'OK' });
    return false;
  }

  private dismiss(): Promise<void> {
    return this.overlays.closeModal('reservation-overview');
  }
}
