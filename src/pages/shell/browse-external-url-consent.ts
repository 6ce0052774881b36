import { Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonToggle } from '@ionic/angular/ion-toggle';
import { PageHeader } from '@components/page-header';
import { closeWith } from '@core/navigation/nav-service';
import { SettingsStore } from '@core/settings/settings-store';
import { TranslatePipe } from '@core/texts/translator';

/** Asks before a page of somebody else opens. Closes with whether it may. */
@Component({
  selector: 'browse-external-url-consent',
  imports: [IonButton, IonContent, IonToggle, PageHeader, TranslatePipe],
  template: `
    <page-header heading="Zustimmung zur Anzeige externer Inhalte" />
    <ion-content>
      <div class="page-form">
        <p class="lead">
          {{ 'Bitte geben Sie Ihre Zustimmung zum Anzeigen externer Inhalte.' | translate }}
        </p>
        <ion-toggle
          justify="space-between"
          [checked]="accepted()"
          (ionChange)="accepted.set($event.detail.checked)"
        >
          {{ 'Nicht mehr nachfragen und in den Einstellungen speichern' | translate }}
        </ion-toggle>
        <ion-button expand="block" (click)="onAcceptButton()">{{ 'Zustimmen' | translate }}</ion-button>
        <ion-button expand="block" fill="outline" (click)="close(false)">
          {{ 'Ablehnen' | translate }}
        </ion-button>
      </div>
    </ion-content>
  `,
  host: { class: 'single-question' },
})
export default class BrowseExternalUrlConsentComponent {
  private readonly settingsStore = inject(SettingsStore);

  readonly close = closeWith<boolean>();

  /** Not to be asked again. */
  protected readonly accepted = signal(false);

  protected async onAcceptButton(): Promise<void> {
    if (this.accepted()) this.settingsStore.saveSettings({ allowInAppBrowser: true });
    await this.close(true);
  }
}
