/*
 * Turns a tap on the card into the step to charging, and taps on its buttons into a favourite, a
 * route, a reservation or a report. The host listens to clicks on the whole card, so each button's
 * handler stops its event first; otherwise the same tap would open the charging page as well. The
 * handlers read the charging point from the input when they run, and whether it is a favourite is
 * kept in the model itself, not in the card.
 */
import { Component, inject, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { CardComponent } from '@components/card';
import { EvseInfoComponent } from '@components/evse-info';
import { ClientResource } from '@core/editions/client-resource';
import { Modular } from '@core/editions/modular';
import { NavService } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { Overlays } from '@core/overlays/overlays';
import { Utilities } from '@core/overlays/utilities';
import { UserResource } from '@core/session/user-resource';
import { LocationResource } from '@core/stations/location-resource';
import { text, TranslatePipe } from '@core/texts/translator';
import { ConnectorStatus } from '@models/connector-enums';
import type { EvseModel } from '@models/evse';
import { filter, firstValueFrom, share } from 'rxjs';
import { TariffSummary } from './tariff-summary';

/** One charging point and what a driver can do there. A tap anywhere on the card leads on to charging. */
@Component({
  selector: 'evse-card',
  imports: [CardComponent, EvseInfoComponent, IonButton, IonSpinner, TariffSummary, TranslatePipe],
  templateUrl: './evse-card.html',
  styleUrl: './evse-card.css',
  host: { '(click)': 'startCharging()' },
})
export class EvseCard {
  readonly evse = input.required<EvseModel>();
  readonly showReportDisturbance = input(false);
  readonly navigateEnabled = input(false);

  private readonly clientResource = inject(ClientResource);
  private readonly locationResource = inject(LocationResource);
  private readonly nav = inject(NavService);
  private readonly overlays = inject(Overlays);
  private readonly userResource = inject(UserResource);
  private readonly utilities = inject(Utilities);

  protected readonly isModular = inject(Modular).isModular;
  protected readonly favoriteLoading = signal(false);

  /**
   * All three conditions have to hold, and as a getter it reads them anew on each access. A free
   * charging point still gives false for somebody who is signed out.
   */
  protected get canReserve(): boolean {
    return (
      !!this.userResource.isAuthenticated &&
      this.evse().status === ConnectorStatus.Available &&
      !!this.clientResource.getReservableIsEnabled()
    );
  }

  protected startCharging(): void {
    void this.nav.push('evse-transaction-overview', { evseId: this.evse().id });
  }

  protected async toggleFavoriteBtnClicked(event: Event): Promise<void> {
    event.stopPropagation();
    // Ignores a second tap while the first is under way. The event has been stopped before that,
    // so the ignored tap doesn't lead on to charging either.
    if (this.favoriteLoading()) return;
    this.favoriteLoading.set(true);
    // Held across the `await`: the input may have changed by then, and the message has to be about
    // the charging point that was toggled.
    const evse = this.evse();
    try {
      await evse.toggleFavorite();
      this.utilities.displayOutcome(
        evse.favorite
          ? text('Ladepunkt erfolgreich zu den Favoriten hinzugefügt.')
          : text('Ladepunkt aus den Favoriten entfernt.'),
        { duration: 2000 },
      );
    } catch {
      this.utilities.displayOutcome();
    } finally {
      // Runs after a failure, too; otherwise the check above would swallow all later taps.
      this.favoriteLoading.set(false);
    }
  }

  protected startNavigation(event: Event): void {
    event.stopPropagation();
    void this.navigate();
  }

  /**
   * `firstValueFrom` unsubscribes after the first value, which would normally cancel the request
   * behind it; `resetOnRefCountZero: false` keeps the shared source running to its end. Empty
   * answers are skipped, and if the source completes without a location, the promise rejects and
   * there is nothing to navigate to.
   */
  private readonly navigate = action({
    mayRepeat: true,
    // The cached response is enough; the fresh one still has to come, for the next time.
    send: () =>
      firstValueFrom(
        this.locationResource
          .queryCachedLocationByEvseId(this.evse().id)
          .pipe(filter(Boolean), share({ resetOnRefCountZero: false })),
      ),
    done: (location) => location.startNavigation(),
  });

  protected openReservationModal(event: Event): void {
    event.stopPropagation();
    const evse = this.evse();
    const parameters = { isUpdating: true, evseId: evse.id, evse, locationId: evse.locationId };
    void this.overlays.openModal('reservation-overview', parameters);
  }

  protected reportDisturbance(event: Event): void {
    event.stopPropagation();
    void this.overlays.openModal('disturbance-report', { evse: this.evse() });
  }
}
