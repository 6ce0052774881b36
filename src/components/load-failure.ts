/*
 * Tells the user that a part of the app is missing and offers a restart. The answer of
 * `hasNewVersion` picks icon, texts and what the restart does first.
 */
import { Component, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { hasNewVersion, leaveOfflineCopy } from '@core/platform/offline-copy';
import { TranslatePipe } from '@core/texts/translator';

/** Stands in for a part of the app that could not be loaded. Only a new start tries again. */
@Component({
  selector: 'load-failure',
  imports: [IonButton, TranslatePipe],
  template: `
    <div class="nothing">
      <span
        class="icon"
        [class.icon-lm-download]="isReplaced()"
        [class.icon-lm-no-wifi]="!isReplaced()"
        aria-hidden="true"
      ></span>
      <p>
        {{
          (isReplaced()
            ? 'Eine neue Version der App ist da.'
            : 'Dieser Teil der App konnte nicht geladen werden.'
          ) | translate
        }}
      </p>
      <ion-button (click)="restart()">{{
        (isReplaced() ? 'Neue Version starten' : 'Erneut versuchen') | translate
      }}</ion-button>
    </div>
  `,
})
export class LoadFailure {
  /**
   * False until the check has answered, so the plain failure shows at first.
   */
  protected readonly isReplaced = signal(false);

  constructor() {
    // If the check itself fails, that is only logged and the plain failure stays.
    hasNewVersion().then((isReplaced) => this.isReplaced.set(isReplaced), console.warn);
  }

  protected async restart(): Promise<void> {
    // Awaited, so that the page reloads only once this has finished.
    if (this.isReplaced()) await leaveOfflineCopy();
    location.reload();
  }
}
