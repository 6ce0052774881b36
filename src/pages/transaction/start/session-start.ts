import { inject, Injectable } from '@angular/core';
import { FollowedSession } from '@core/charging/followed-session';
import { NavService } from '@core/navigation/nav-service';
import { Utilities } from '@core/overlays/utilities';
import { isRefusal, isUnconfirmed } from '@core/rest/request-error';
import { type StartFigures, TransactionResource } from '@core/charging/transaction-resource';
import { text } from '@core/texts/translator';
import type { EvseModel } from '@models/evse';

interface Start {
  readonly evse: EvseModel;
  readonly authenticatorId: string;
}

interface Outcome {
  readonly isAccepted: boolean;
  readonly errorCode?: string;
}

/** Orders a charging session and leads to the page that waits for it. */
@Injectable({ providedIn: 'root' })
export class SessionStart {
  private readonly followedSession = inject(FollowedSession);
  private readonly nav = inject(NavService);
  private readonly transactionResource = inject(TransactionResource);
  private readonly utilities = inject(Utilities);

  /** Tells the user why nothing starts, and resolves with the kind of refusal, if it has one. Part of an `action`. */
  async send({ evse, authenticatorId }: Start): Promise<Outcome> {
    this.followedSession.expect();
    let data: StartFigures;
    try {
      data = await this.transactionResource.startEmobilityTransaction({
        authenticatorId,
        chargePointEvse: evse.id,
      });
    } catch (error) {
      if (isRefusal(error)) {
        this.utilities.displayOutcome(error.messageLocalized);
        return { isAccepted: false, errorCode: error.errorCode };
      }
      if (!isUnconfirmed(error)) throw error;
      this.tellUnconfirmed();
      return { isAccepted: false };
    }
    await this.nav.push('evse-transaction', { evse, data });
    return { isAccepted: true };
  }

  /** Nobody knows whether the car charges. */
  tellUnconfirmed(): void {
    this.utilities.displayOutcome(
      text(
        'Der Start wurde nicht bestätigt. Beginnt der Ladevorgang trotzdem, zeigt die App ihn in den nächsten Minuten an.',
      ),
      { duration: 10_000 },
    );
  }
}
