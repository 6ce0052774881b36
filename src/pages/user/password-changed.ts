import { inject, Injectable } from '@angular/core';
import { Restart } from '@core/navigation/restart';
import { Overlays } from '@core/overlays/overlays';
import { text } from '@core/texts/translator';

/** Ends a change that affects the whole app: the user is told, and the app starts anew. */
@Injectable({ providedIn: 'root' })
export class PasswordChanged {
  private readonly overlays = inject(Overlays);
  private readonly restart = inject(Restart);

  async tell(): Promise<void> {
    await this.overlays.tell({
      title: text('Passwort geändert'),
      message: text('Das Passwort wurde erfolgreich geändert.'),
      confirm: text('OK'),
    });
    await this.restart.reloadApp({ keepPage: false });
  }
}
