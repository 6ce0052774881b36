import { Component, inject, input } from '@angular/core';
import { AuthenticatorResource } from '@core/authenticators/authenticator-resource';
import { ChargingSessions } from '@core/charging/charging-sessions';
import { Modular } from '@core/editions/modular';
import { NavService } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { Utilities } from '@core/overlays/utilities';
import { PlatformService } from '@core/platform/platform-service';
import { isRefusal, isUnconfirmed } from '@core/rest/request-error';
import { UserResource } from '@core/session/user-resource';
import { text } from '@core/texts/translator';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import type { EvseModel } from '@models/evse';
import { lastValueFrom } from 'rxjs';

/** For a start that failed without the server's verdict: nobody knows whether the car charges. */
export const unconfirmedStart = text(
  'Der Start wurde nicht bestätigt. Beginnt der Ladevorgang trotzdem, zeigt die App ihn in den nächsten Minuten an.',
);

/** What follows a tap where the user is still there. */
type FollowUp = () => unknown;

/** The button at the foot of a page that orders a charging session, and leads to the page that waits for it. */
@Component({
  selector: 'start-button',
  imports: [IonButton, IonFooter],
  template: `
    @if (isOffered) {
      <ion-footer class="buttons">
        <ion-button expand="block" size="large" [disabled]="disabled()" (click)="run()">
          <span slot="start" class="icon icon-lm-battery" aria-hidden="true"></span>
          {{ label() }}
        </ion-button>
      </ion-footer>
    }
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class StartButton {
  readonly evse = input.required<EvseModel>();
  readonly label = input.required<string>();
  /** Nobody starts at a price that is still on its way. */
  readonly disabled = input(false);
  /** Resolves with what has to come first, if anything has. */
  readonly findObstacle = input<() => Promise<FollowUp | undefined>>();
  /** Gets the kind of refusal. */
  readonly explainRefusal = input<(errorCode?: string) => unknown>();

  private readonly authenticatorResource = inject(AuthenticatorResource);
  private readonly nav = inject(NavService).main;
  private readonly sessions = inject(ChargingSessions);
  private readonly userResource = inject(UserResource);
  private readonly utilities = inject(Utilities);

  protected readonly isOffered = !inject(Modular).isModular && !inject(PlatformService).isFramed;
  protected readonly run = action({
    isCostly: true,
    send: async () => (await this.findObstacle()?.()) ?? this.order(this.evse()),
    done: (followUp) => followUp?.(),
  });

  private async order(evse: EvseModel): Promise<FollowUp | void> {
    const authenticatorId = await this.userResource.getAppAuthenticatorId();
    if (!authenticatorId)
      return this.utilities.displayOutcome(text('Sie haben keinen Zugriffschlüssel zugewiesen.'));
    const order = { evseId: evse.id, authenticatorId };
    // Employees get back to the page when no session begins.
    const replaced = this.userResource.isEmployee() ? [] : (['evse-transaction-overview'] as const);
    try {
      const started = await this.sessions.start(order);
      return () => this.nav.replace(replaced, 'evse-transaction', { evse, ...started });
    } catch (error) {
      if (isUnconfirmed(error)) return this.utilities.displayOutcome(unconfirmedStart, { duration: 10_000 });
      if (!isRefusal(error)) throw error;
      // What occupies the charging point can be the user's own session.
      const [transaction] = await Promise.all([
        this.sessions.findOrdered(order),
        this.dropLockedKey(authenticatorId),
      ]);
      if (transaction) {
        const parameters = { transactionId: transaction.id, transaction };
        return () => this.nav.replace(replaced, 'evse-transaction-details', parameters);
      }
      this.utilities.displayOutcome(error.messageLocalized);
      return () => this.explainRefusal()?.(error.errorCode);
    }
  }

  /** The app's key can have been locked on another device. */
  private async dropLockedKey(id: string): Promise<void> {
    const keys = await lastValueFrom(this.authenticatorResource.queryCachedAuthenticators()).catch(() => []);
    if (keys.some((key) => key.id === id && key.disabled)) await this.userResource.forgetKey(id);
  }
}
