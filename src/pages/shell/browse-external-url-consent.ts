/*
 * Asks for consent before an external address opens outside the app, and offers to remember the
 * answer. Accepting opens the url, stores the permission if the toggle is on and then closes the
 * page. Declining only closes it, so nothing is opened or stored. The toggle writes to a signal
 * alone; its state reaches the settings no earlier than the tap on accept.
 */
import { Component, inject, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonToggle } from '@ionic/angular/ion-toggle';
import { PageHeader } from '@components/page-header';
import { NavService } from '@core/navigation/nav-service';
import { OutsideBrowser } from '@core/platform/outside-browser';
import { SettingsStore } from '@core/settings/settings-store';
import { TranslatePipe } from '@core/texts/translator';

/** Asks before a page of somebody else opens. */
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
        <ion-button expand="block" fill="outline" (click)="nav.close()">
          {{ 'Ablehnen' | translate }}
        </ion-button>
      </div>
    </ion-content>
  `,
  host: { class: 'single-question' },
})
export default class BrowseExternalUrlConsentComponent {
  readonly url = input.required<string>();

  protected readonly nav = inject(NavService);
  private readonly browser = inject(OutsideBrowser);
  private readonly settingsStore = inject(SettingsStore);

  /** Not to be asked again. */
  protected readonly accepted = signal(false);

  protected async onAcceptButton(): Promise<void> {
    // First of all: some browsers open a window only in the same turn as the tap.
    void this.browser.open(this.url());
    // Written only when the toggle is on. With it off the stored allowInAppBrowser stays as it is
    // and is not overwritten with false.
    if (this.accepted()) this.settingsStore.saveSettings({ allowInAppBrowser: true });
    // The opening above is not awaited, so a slow browser does not hold this page open.
    await this.nav.close();
  }
}
