import { inject, Injectable } from '@angular/core';
import { AuthenticatorResource } from '@core/authenticators/authenticator-resource';
import { FollowedSession, type SentStart } from '@core/charging/followed-session';
import { NavService } from '@core/navigation/nav-service';
import type { Page } from '@core/navigation/page-table';
import { Utilities } from '@core/overlays/utilities';
import { isRefusal, isUnconfirmed } from '@core/rest/request-error';
import { type StartFigures, TransactionResource } from '@core/charging/transaction-resource';
import { UserResource } from '@core/session/user-resource';
import { text } from '@core/texts/translator';
import type { EvseModel } from '@models/evse';
import type { Transaction } from '@models/transaction';
import { firstValueFrom } from 'rxjs';
import { SessionStop } from '../session-stop';

interface Start {
  readonly evse: EvseModel;
  readonly authenticatorId: string;
}

interface Outcome {
  /** Leads on, in place of the page that has started the session. */
  readonly goOn?: (from: readonly Page[]) => Promise<void>;
  readonly errorCode?: string;
}

/** Orders a charging session and leads to the page that waits for it. */
@Injectable({ providedIn: 'root' })
export class SessionStart {
  private readonly authenticatorResource = inject(AuthenticatorResource);
  private readonly followedSession = inject(FollowedSession);
  private readonly nav = inject(NavService);
  private readonly sessionStop = inject(SessionStop);
  private readonly transactionResource = inject(TransactionResource);
  private readonly userResource = inject(UserResource);
  private readonly utilities = inject(Utilities);

  /** Tells the user why nothing starts, and resolves with the kind of refusal, if it has one. Part of an `action`. */
  async send({ evse, authenticatorId }: Start): Promise<Outcome> {
    const start = this.followedSession.expect({ evseId: evse.id, authenticatorId });
    let data: StartFigures;
    try {
      data = await this.transactionResource.startEmobilityTransaction({
        authenticatorId,
        chargePointEvse: evse.id,
      });
    } catch (error) {
      if (isRefusal(error)) {
        const [own] = await Promise.all([this.findOwnSession(start), this.dropLockedKey(authenticatorId)]);
        if (own) return { goOn: (from) => this.showSession(own, from) };
        this.utilities.displayOutcome(error.messageLocalized);
        return { errorCode: error.errorCode };
      }
      if (!isUnconfirmed(error)) throw error;
      this.tellUnconfirmed();
      return {};
    }
    return { goOn: (from) => this.nav.replace(from, 'evse-transaction', { evse, start, data }) };
  }

  /**
   * What occupies the charging point can be the user's own session, of a start whose response was lost, even if the app
   * has found it meanwhile. One that is being stopped must not pass for a new one.
   */
  private async findOwnSession(start: SentStart): Promise<Transaction | undefined> {
    const running = firstValueFrom(this.transactionResource.getRunningTransactions());
    const [sessions] = await Promise.all([running.catch(() => []), this.sessionStop.ready]);
    return sessions.find((session) => session.runsAs(start) && !this.sessionStop.of(session));
  }

  /** The app's key can have been locked on another device. */
  private async dropLockedKey(id: string): Promise<void> {
    const keys = await firstValueFrom(this.authenticatorResource.queryCachedAuthenticators()).catch(() => []);
    if (keys.some((key) => key.id === id && key.disabled)) await this.userResource.forgetKey(id);
  }

  /** The news of its start shows on the page that it is about; without that page's script, here. */
  async showSession(transaction: Transaction, from: readonly Page[]): Promise<void> {
    await this.nav
      .replace(from, 'evse-transaction-details', { transactionId: transaction.id, transaction })
      .finally(() => this.followedSession.follow(transaction));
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
