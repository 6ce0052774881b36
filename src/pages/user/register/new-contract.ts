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

const notices: Readonly<Record<Outcome, string>> = {
  signedIn: succeeded,
  notSignedIn: text('Die Registrierung war erfolgreich. Bitte loggen Sie sich jetzt ein.'),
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

  /** What there is to tell, but for what the end of a widget says. */
  noticeOf(outcome: Outcome): string | undefined {
    const isSaid = outcome === 'signedIn' && this.modular.isRegisterWidget;
    return isSaid ? undefined : this.clientText.transform(notices[outcome]);
  }

  /** Leads on from the form. */
  async finish(outcome: Outcome): Promise<void> {
    const { isRegisterWidget, widget } = this.modular;
    if (outcome === 'notSignedIn') await this.nav.setRoot('user-login');
    else if (isRegisterWidget) await this.showResult(this.noticeOf(outcome));
    else if (outcome !== 'signedIn') await this.nav.popToRoot();
    else await (this.nav.canGoBack() ? this.nav.pop() : this.nav.setRoot('charging-list-overview'));
    if (outcome !== 'signedIn' && widget === WidgetMode.REGISTERIBAN) {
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

  /** Nobody waits for the card's order: it speaks up only when it has failed. */
  async orderRfid(): Promise<void> {
    if (this.modular.isRegisterWidget) return;
    const order = async () => void (await this.authenticatorResource.requestEmobilityAuthenticator());
    const repeat = async () => {
      await order();
      this.utilities.displayOutcome(text('Ihre Bestellung war erfolgreich.'), { dismissOnPageChange: false });
    };
    const explain = (error: unknown) =>
      isUnconfirmed(error)
        ? orderUnconfirmed
        : text('Ihr Konto wurde angelegt, aber die RFID-Karte konnte nicht bestellt werden.');
    await this.overlays.complete(repeat, { title: text('RFID-Karte'), explain }, order());
  }
}
