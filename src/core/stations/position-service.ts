import { inject, Injectable, signal } from '@angular/core';
import { filter, fromEvent, race, Subject, timer } from 'rxjs';
import { Utilities } from '../overlays/utilities';
import { type DevicePosition, Geolocation, type PositionAccess } from '../platform/geolocation';
import { PlatformService } from '../platform/platform-service';
import { text } from '../texts/translator';

/** How long to wait for the first position: the user may leave the device's question open. */
const settledWithin = 5000; // ms

/** Knows where the device is. It asks for permission when it is first needed and then follows for the whole run. */
@Injectable({ providedIn: 'root' })
export class PositionService {
  private readonly geolocation = inject(Geolocation);
  private readonly utilities = inject(Utilities);

  readonly changedPosition = new Subject<DevicePosition | null>();

  private readonly settling = Promise.withResolvers<void>();
  /** Ends once the device has been found, the first search for it has failed, or whoever subscribed has waited enough. */
  readonly settled = race(this.settling.promise, timer(settledWithin));

  private readonly position = signal<DevicePosition | null>(null);
  private readonly done = signal(false);
  private access: PositionAccess | undefined;
  private isWatching = false;

  constructor() {
    void this.checkAccess();
    // The user can change it only outside the app.
    if (inject(PlatformService).isDevice) {
      fromEvent(document, 'visibilitychange')
        .pipe(filter(() => !document.hidden && this.done()))
        .subscribe(() => void this.checkAgain());
    }
  }

  /** Null while it is unknown: not found yet, lost or refused. */
  get currentPosition(): DevicePosition | null {
    return this.position();
  }

  /** Whether the permission check has ended, in whichever way. */
  get donePositioning(): boolean {
    return this.done();
  }

  private async checkAccess(): Promise<void> {
    const access = await this.geolocation.getAccess();
    this.follow(access === 'prompt' ? await this.geolocation.requestAccess() : access);
    this.done.set(true);
  }

  private async checkAgain(): Promise<void> {
    const access = await this.geolocation.getAccess();
    if (access !== this.access) this.follow(access);
  }

  private follow(access: PositionAccess): void {
    console.log(`[Geoposition] Location authorization status is: ${access}`);
    this.access = access;
    if (access === 'granted') return void this.find();
    this.utilities.displayToast(text('Bitte erlauben Sie die Nutzung der Ortungsdienste für diese App.'), {
      identifier: 'noGpsPermission',
    });
    this.set(null);
  }

  private async find(): Promise<void> {
    if (!this.isWatching) {
      this.isWatching = true;
      const onError = (error: unknown) => console.log('[Geoposition] Error watching the position: ', error);
      this.geolocation.watchPosition((position) => this.set(position), onError).catch(onError);
    }
    try {
      this.set(await this.geolocation.getCurrentPosition());
    } catch (error) {
      console.log('[Geoposition] Error getting the position: ', error);
      if (this.position()) return;
      this.utilities.displayToast(text('Die aktuelle Position konnte nicht ermittelt werden.'), {
        identifier: 'noGps',
      });
      this.set(null);
    }
  }

  private set(position: DevicePosition | null): void {
    const { latitude, longitude, accuracy } = position?.coords ?? {};
    console.debug(
      position?.coords
        ? `Found position with latitude ${latitude}, longitude ${longitude}, accuracy ${accuracy}`
        : 'Lost position',
    );
    this.position.set(position?.coords ? position : null);
    this.settling.resolve();
    this.changedPosition.next(this.position());
  }
}
