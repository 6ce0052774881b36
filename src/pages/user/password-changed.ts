import { inject, Injectable } from '@angular/core';
import { Restart } from '@core/navigation/restart';
import { Overlays } from '@core/overlays/overlays';
import { text } from '@core/texts/translator';

/** What follows a new password. */
@Injectable({ providedIn: 'root' })
export class PasswordChanged {
  private readonly overlays = inject(Overlays);
  private readonly restart = inject(Restart);

  /** It affects the whole app, which starts anew. */
  async tell(): Promise<void> {
    await this.overlays.tell({
      title: text('Passwort geändert'),
      message: text('Das Passwort wurde erfolgreich geändert.'),
      confirm: text('OK'),
    });
    await this.restart.reloadApp({ keepPage: false });
  }

  /** Nobody knows which password holds now. Stands in for an action's toast. */
  async tellUnconfirmed(): Promise<false> {
    await this.overlays.tell({
      title: text('Änderung nicht bestätigt'),
      message: text(
        'Möglicherweise gilt schon Ihr neues Passwort. Bitte versuchen Sie, sich mit dem neuen Passwort anzumelden, und nur wenn das nicht gelingt mit dem alten.',
      ),
      confirm: text('OK'),
    });
    return false;
  }
}
