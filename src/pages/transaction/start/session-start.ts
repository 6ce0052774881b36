import { inject, Injectable } from '@angular/core';
import { AuthenticatorResource } from '@core/authenticators/authenticator-resource';
import { ChargingSessions } from '@core/charging/charging-sessions';
import { NavService } from '@core/navigation/nav-service';
import type { Page } from '@core/navigation/page-table';
import { Utilities } from '@core/overlays/utilities';
import { isRefusal, isUnconfirmed, type RequestError } from '@core/rest/request-error';
import { UserResource } from '@core/session/user-resource';
import { text } from '@core/texts/translator';
import type { EvseModel } from '@models/evse';
import type { SessionOrder } from '@models/transaction';
import { lastValueFrom } from 'rxjs';

interface Outcome {
  /** Leads on, in place of the page that has started the session. */
  readonly goOn?: (from: readonly Page[]) => Promise<void>;
  readonly errorCode?: string;
}

/** Orders a charging session and leads to the page that waits for it. */
@Injectable({ providedIn: 'root' })
export class SessionStart {
  private readonly authenticatorResource = inject(AuthenticatorResource);
  private readonly nav = inject(NavService);
  private readonly sessions = inject(ChargingSessions);
  private readonly userResource = inject(UserResource);
  private readonly utilities = inject(Utilities);

  /** Tells the user why nothing starts, and resolves with the kind of refusal, if it has one. Part of an `action`. */
  async send(evse: EvseModel): Promise<Outcome> {
    const authenticatorId = await this.userResource.getAppAuthenticatorId();
    if (!authenticatorId) {
      this.utilities.displayOutcome(text('Sie haben keinen Zugriffschlüssel zugewiesen.'));
      return {};
    }
    const order = { evseId: evse.id, authenticatorId };
    try {
      const started = await this.sessions.start(order);
      return { goOn: (from) => this.nav.replace(from, 'evse-transaction', { evse, ...started }) };
    } catch (error) {
      if (isRefusal(error)) return this.explain(error, order);
      if (!isUnconfirmed(error)) throw error;
      this.tellUnconfirmed();
      return {};
    }
  }

  /** What occupies the charging point can be the user's own session. */
  private async explain(refusal: RequestError, order: SessionOrder): Promise<Outcome> {
    const [transaction] = await Promise.all([
      this.sessions.findOrdered(order),
      this.dropLockedKey(order.authenticatorId),
    ]);
    if (transaction) {
      const parameters = { transactionId: transaction.id, transaction };
      return { goOn: (from) => this.nav.replace(from, 'evse-transaction-details', parameters) };
    }
    this.utilities.displayOutcome(refusal.messageLocalized);
    return { errorCode: refusal.errorCode };
  }

  /** The app's key can have been locked on another device. */
  private async dropLockedKey(id: string): Promise<void> {
    const keys = await lastValueFrom(this.authenticatorResource.queryCachedAuthenticators()).catch(() => []);
    if (keys.some((key) => key.id === id && key.disabled)) await this.userResource.forgetKey(id);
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
