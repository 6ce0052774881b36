import type { HttpErrorResponse } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { firstValueFrom, timeout } from 'rxjs';
import { NavService } from '../../../core/navigation/nav-service';
import { Utilities } from '../../../core/overlays/utilities';
import { type Envelope, messageOf } from '../../../core/rest/envelope';
import { TransactionResource } from '../../../core/session/transaction-resource';
import { text } from '../../../core/texts/translator';
import type { EvseModel } from '../../../models/evse';

interface Start {
  readonly evse: EvseModel;
  readonly authenticatorId: string;
  readonly roaming: boolean;
}

interface Outcome {
  readonly isAccepted: boolean;
  readonly errorCode?: string;
}

/** Nobody stands at a charging point any longer than that without a word. */
const answersWithin = 30_000; // ms

/** What the server has refused is certain; any other failure can have happened on the way back. */
function refusalIn(error: unknown): Envelope<never> | undefined {
  const { status = 0 } = error as Partial<HttpErrorResponse>;
  return status >= 400 && status < 500 ? { messageLocalized: messageOf(error) } : undefined;
}

/** Orders a charging session and leads to the page that waits for it. */
@Injectable({ providedIn: 'root' })
export class SessionStart {
  private readonly nav = inject(NavService);
  private readonly transactionResource = inject(TransactionResource);
  private readonly utilities = inject(Utilities);

  /** Tells the user why nothing starts, and resolves with the kind of refusal, if it has one. */
  async send({ evse, authenticatorId, roaming }: Start): Promise<Outcome> {
    const answer = await firstValueFrom(
      this.transactionResource
        .startEmobilityTransaction({ authenticatorId, chargePointEvse: evse.id })
        .pipe(timeout(answersWithin)),
    ).catch((error: unknown) => refusalIn(error));
    if (!answer) {
      this.utilities.displayToast(
        text(
          'Der Start wurde nicht bestätigt. Beginnt der Ladevorgang trotzdem, zeigt die App ihn in den nächsten Minuten an.',
        ),
        { duration: 10_000 },
      );
    } else if (answer.success && answer.data) {
      const data = answer.data.data ?? answer.data;
      await this.nav.push('evse-transaction', { evse, data, roaming });
      return { isAccepted: true };
    } else {
      this.utilities.displayToast(answer.messageLocalized);
    }
    return { isAccepted: false, errorCode: answer?.errorCode };
  }
}
