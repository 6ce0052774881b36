import { inject, Injectable } from '@angular/core';
import { AuthenticatorResource, orderUnconfirmed } from '@core/authenticators/authenticator-resource';
import { Modular } from '@core/editions/modular';
import { NavService } from '@core/navigation/nav-service';
import { Overlays } from '@core/overlays/overlays';
import { Utilities } from '@core/overlays/utilities';
import { isUnconfirmed } from '@core/rest/request-error';
import { UserResource } from '@core/session/user-resource';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text } from '@core/texts/translator';
import { SuccessFailType, WidgetMode } from '@models/screen-enums';
import { RegistrationResource } from '../registration-resource';
import type { toApiUser } from './api-users';

/** Where the user stands once the account exists. */
type Outcome = 'signedIn' | 'notSignedIn' | 'awaitsConfirmation' | 'awaitsMail';

const succeeded = text('Die Registrierung war erfolgreich.');

const notices = {
  awaitsConfirmation: text('Ihre Registrierung wird geprüft. Sie erhalten von uns eine Bestätigung.'),
  awaitsMail: text('Sie erhalten zur Bestätigung Ihrer Registrierung eine E-Mail.'),
};

/** Makes the account of a driver or an employer, and leads on from the registration page. */
@Injectable()
export class NewContract {
  private readonly registrationResource = inject(RegistrationResource);
  private readonly authenticatorResource = inject(AuthenticatorResource);
  private readonly userResource = inject(UserResource);
  private readonly nav = inject(NavService);
  private readonly overlays = inject(Overlays);
  private readonly utilities = inject(Utilities);
  private readonly clientText = inject(ClientTextPipe);
  private readonly modular = inject(Modular);

  /** Signs the new user in, where the server allows it. It fails only when the registration itself does. */
  async create(apiUser: ReturnType<typeof toApiUser>): Promise<Outcome> {
    const { contractConfirmationNeeded, mailVerificationNeeded } =
      await this.registrationResource.register(apiUser);
    if (contractConfirmationNeeded) return 'awaitsConfirmation';
    if (mailVerificationNeeded) return 'awaitsMail';
    return this.userResource.login(apiUser.username, apiUser.password).then(
      () => 'signedIn',
      () => 'notSignedIn',
    );
  }

  async finish(outcome: Outcome, ordersRfid: boolean): Promise<void> {
    const { isRegisterWidget, widget } = this.modular;
    if (outcome === 'signedIn') return isRegisterWidget ? this.showResult() : this.enterApp(ordersRfid);

    if (outcome === 'notSignedIn') {
      await this.nav.setRoot('user-login');
      this.tell(text('Die Registrierung war erfolgreich. Bitte loggen Sie sich jetzt ein.'));
    } else {
      const notice = this.clientText.transform(notices[outcome]);
      this.tell(notice);
      await (isRegisterWidget ? this.showResult(notice) : this.nav.popToRoot());
    }
    if (widget === WidgetMode.REGISTERIBAN) {
      await this.overlays.tell({
        title: text('Zahlungsdaten'),
        message: text(
          'Ihre Bankverbindung wurde noch nicht gespeichert. Bitte hinterlegen Sie sie nach der Anmeldung in Ihrem Nutzerkonto.',
        ),
        confirm: text('Ok'),
      });
    }
  }

  /** The end of a widget, where nobody stays signed in. A sign-out would bring the app's start page. */
  showResult(notice?: string): Promise<void> {
    this.userResource.clearUserData();
    return this.nav.setRoot('success-fail', {
      type: SuccessFailType.SUCCESS,
      title: text('Registrierung'),
      header: succeeded,
      text: notice,
    });
  }

  private async enterApp(ordersRfid: boolean): Promise<void> {
    await (this.nav.canGoBack() ? this.nav.pop() : this.nav.setRoot('charging-list-overview'));
    this.userResource.userRegistered.next();
    this.tell(succeeded);
    if (ordersRfid) void this.orderRfid();
  }

  /** Nobody waits for the card's order: it speaks up only when it has failed. */
  private async orderRfid(): Promise<void> {
    const order = async () => void (await this.authenticatorResource.requestEmobilityAuthenticator());
    const repeat = async () => {
      await order();
      this.tell(text('Ihre Bestellung war erfolgreich.'));
    };
    const explain = (error: unknown) =>
      isUnconfirmed(error)
        ? orderUnconfirmed
        : text('Ihr Konto wurde angelegt, aber die RFID-Karte konnte nicht bestellt werden.');
    await this.overlays.complete(repeat, { title: text('RFID-Karte'), explain }, order());
  }

  private tell(message: string): void {
    this.utilities.displayOutcome(message, { dismissOnPageChange: false });
  }
}
