/*
 * Holds back the services of third parties until there is a network, an active client and an
 * answer to the consent question. `start` calls `connect` for each sign of a network, and
 * `connect` either gives up for now, opens the consent dialog or does its work once. Two flags
 * carry the state between these calls: `isSettled` ends the matter for the run, and `isAsking`
 * keeps a second dialog from opening over the first.
 */
import { inject, Injectable } from '@angular/core';
import { merge, of } from 'rxjs';
import { ClientResource } from '@core/editions/client-resource';
import { EventBus } from '@core/events';
import { MapPort } from '@core/map/map-port';
import { Overlays } from '@core/overlays/overlays';
import { Utilities } from '@core/overlays/utilities';
import { CrashReportService } from '@core/crash-reports/crash-report-service';
import { ConnectivityService } from '@core/platform/connectivity-service';
import { ConsentStore } from '@core/session/consent-store';
import { text } from '@core/texts/translator';

/** Asks for the consents, and loads Google Maps and Sentry only where the user has given them. */
@Injectable({ providedIn: 'root' })
export class OutsideServices {
  private readonly clientResource = inject(ClientResource);
  private readonly consentStore = inject(ConsentStore);
  private readonly connectivity = inject(ConnectivityService);
  private readonly crashReports = inject(CrashReportService);
  private readonly events = inject(EventBus);
  private readonly mapPort = inject(MapPort);
  private readonly overlays = inject(Overlays);
  private readonly utilities = inject(Utilities);

  /** Nothing is left to do for this run. */
  private isSettled = false;
  /**
   * Needed because the network can come back while the dialog is open, which calls `connect` and
   * with it `askForConsents` again.
   */
  private isAsking = false;

  /** Connects now or, without a network, once there is one. */
  start(): void {
    const { cameOnline } = this.connectivity;
    // `of(undefined)` emits on subscribing, so an app that is online connects within this call.
    // The empty array emits nothing and leaves the first call to `cameOnline`. The subscription
    // stays, so each later return of the network calls `connect` too.
    merge(this.connectivity.isOnline() ? of(undefined) : [], cameOnline).subscribe(() => this.connect());
  }

  private connect(): void {
    // Without an active client `isSettled` stays false, and the next return of the network tries
    // again.
    if (this.isSettled || !this.clientResource.activeClient) return;
    // Leaves before `isSettled` is set: the question is still open, and nothing may be loaded
    // until it is answered.
    if (this.consentStore.mustAsk()) return void this.askForConsents();

    // Set before the work and also when Google was declined, so that a network that comes and goes
    // neither loads the map script again nor repeats the toast.
    this.isSettled = true;
    // Not awaited, so the map does not wait for the crash reports.
    void this.crashReports.updateSentryStatus();
    if (this.consentStore.hasGoogleConsent()) this.mapPort.load(this.clientResource.getGoogleMapsApiKey());
    else this.showNoGoogleToast();
  }

  /** The consents take effect with the restart that follows. */
  async askForConsents(): Promise<void> {
    // A call that comes while the dialog is open returns at once and publishes nothing; the event
    // comes from the call that opened it.
    if (this.isAsking) return;
    this.isAsking = true;
    await this.overlays.openModal('privacy-consent', {}, { compulsory: true, isDue: true });
    // Cleared before the event goes out, so a handler that asks again right away is not turned
    // away.
    this.isAsking = false;
    this.events.publish('dataprivacy:accepted');
  }

  private showNoGoogleToast(): void {
    this.utilities.displayToast(
      text(
        'Ohne Google-Dienste hat die App nur einen eingeschränkten Funktionsumfang. Sie können die Google-Dienste jederzeit im Nutzerkonto de-/aktivieren.',
      ),
      { identifier: 'noGoogle', duration: 20_000 },
    );
  }
}
