import { inject, Injectable, signal } from '@angular/core';
import { filter, firstValueFrom, fromEvent, race, Subject, timer } from 'rxjs';
import { metresBetween } from '../map/distance';
import { Utilities } from '../overlays/utilities';
import { Absences } from '../platform/absences';
import { type DevicePosition, Geolocation, type PositionAccess } from '../platform/geolocation';
import { PlatformService } from '../platform/platform-service';
import { text } from '../texts/translator';

/** How long to wait for a position: the user may leave the device's question open, or stand in a garage. */
const settledWithin = 5000; // ms

/** Good enough to tell the street. */
const exact = 50; // m

/** The code of a browser's `GeolocationPositionError`. */
const refused = 1;

export const positionUnknown = text('Die aktuelle Position konnte nicht ermittelt werden.');

/** Knows where the device is. It asks for permission when it is first needed and then follows for the whole run. */
@Injectable({ providedIn: 'root' })
export class PositionService {
  private readonly absences = inject(Absences);
  private readonly geolocation = inject(Geolocation);
  private readonly isDevice = inject(PlatformService).isDevice;
  private readonly utilities = inject(Utilities);

  readonly changedPosition = new Subject<DevicePosition | null>();

  private readonly settling = Promise.withResolvers<void>();
  /** Ends once the device has been found, the first search for it has failed, or whoever subscribed has waited enough. */
  readonly settled = race(this.settling.promise, timer(settledWithin));

  private readonly position = signal<DevicePosition | null>(null);
  private isFound = false;
  /** By how much positions are at least behind the device's clock, in milliseconds: some go by the satellites'. */
  private lag: number | undefined;
  private readonly done = signal(false);
  private access: PositionAccess | undefined;
  private isWatching = false;
  /** The device seems to have gone on, and has not said exactly where to. */
  private isInDoubt = false;

  constructor() {
    void this.find(['prompt']).then(() => this.tellFailure());
    // The user can change the access only outside the app.
    if (this.isDevice) {
      fromEvent(document, 'visibilitychange')
        .pipe(filter(() => !document.hidden && this.done()))
        .subscribe(() => void this.checkAgain());
    }
    this.absences.returned.subscribe(() => {
      this.isFound = false;
      if (this.position()) void this.findAgain();
    });
  }

  /** Null while it is unknown: not found yet, lost or refused. */
  get currentPosition(): DevicePosition | null {
    return this.position();
  }

  /** The same, but null also after a long absence, until the device is found anew: it can be in another town by then. */
  get presentPosition(): DevicePosition | null {
    return this.isFound ? this.position() : null;
  }

  /** Whether the permission check has ended, in whichever way. */
  get donePositioning(): boolean {
    return this.done();
  }

  /**
   * Where the device is, for whoever has tapped for it. It looks at the access anew, asks for it where it can be asked,
   * and reads the position unless that is known already. Where that fails, as in a garage, the last one counts.
   */
  async locate(): Promise<DevicePosition | null> {
    // Android takes a question that somebody has dismissed for a refusal, and shows none after a final one.
    await this.find(['prompt', 'denied']);
    return this.position();
  }

  /** Looks for a device that nobody knows of, without a question: the user can have allowed it since. */
  async search(): Promise<void> {
    const access = this.position() ? undefined : await this.geolocation.getAccess();
    if (access === 'granted') await this.follow(access);
  }

  private async find(asksAfter: readonly PositionAccess[]): Promise<void> {
    const access = await this.geolocation.getAccess();
    if (access !== 'granted' || !this.isFound || this.isInDoubt)
      await this.follow(asksAfter.includes(access) ? await this.geolocation.requestAccess() : access);
  }

  private async checkAgain(): Promise<void> {
    const access = await this.geolocation.getAccess();
    // An iPhone whose user has allowed it once asks again by itself: that is no refusal.
    if (access === this.access || access === 'prompt') return;
    await this.follow(access);
    this.tellFailure();
  }

  private async follow(access: PositionAccess): Promise<void> {
    console.log(`[Geoposition] Location authorization status is: ${access}`);
    this.access = access;
    this.done.set(true);
    if (access !== 'granted') return this.set(null);
    this.watch();
    await this.read();
  }

  /** What was known stays while nothing newer comes. */
  private async findAgain(): Promise<void> {
    if ((await this.geolocation.getAccess()) === 'granted') await this.read();
  }

  private async read(): Promise<void> {
    try {
      const position = await this.geolocation.getCurrentPosition();
      if (this.isNew(position)) return this.set(position);
      await firstValueFrom(race(this.changedPosition, timer(settledWithin)));
      if (!this.position()) this.set(position);
    } catch (error) {
      console.log('[Geoposition] Error getting the position: ', error);
      if (!this.position()) this.set(null);
    } finally {
      this.isInDoubt = false;
    }
  }

  /** An iPhone first tells the last place that it knows, which can be that of before the absence. No browser does. */
  private isNew(position: DevicePosition | null): boolean {
    return (
      !this.isDevice || (position?.timestamp ?? Infinity) + (this.lag ?? 0) >= this.absences.returnedAt()
    );
  }

  private watch(): void {
    if (this.isWatching) return;
    this.isWatching = true;
    const onError = (error: unknown) => {
      console.log('[Geoposition] Error watching the position: ', error);
      // With a refusal a browser ends the watch.
      if ((error as GeolocationPositionError).code === refused) this.isWatching = false;
    };
    const onPosition = (position: DevicePosition | null) => this.isNew(position) && this.set(position);
    this.geolocation.watchPosition(onPosition, onError).catch(onError);
  }

  private tellFailure(): void {
    if (this.position()) return;
    if (this.access === 'granted') this.utilities.displayToast(positionUnknown, { identifier: 'noGps' });
    else {
      this.utilities.displayToast(text('Bitte erlauben Sie die Nutzung der Ortungsdienste für diese App.'), {
        identifier: 'noGpsPermission',
      });
    }
  }

  private set(position: DevicePosition | null): void {
    const { latitude, longitude, accuracy } = position?.coords ?? {};
    console.debug(
      position?.coords
        ? `Found position with latitude ${latitude}, longitude ${longitude}, accuracy ${accuracy}`
        : 'Lost position',
    );
    if (position?.timestamp) this.lag = Math.min(this.lag ?? Infinity, Date.now() - position.timestamp);
    const known = this.presentPosition?.coords;
    const way = metresBetween(known, position?.coords ?? {}) ?? Infinity;
    this.isInDoubt = accuracy! > exact && (way > exact || this.isInDoubt);
    // The exact position is requested once, and rougher ones follow: they tell something only where they lie elsewhere.
    if (known && accuracy! > known.accuracy && way <= accuracy!) return;
    this.position.set(position?.coords ? position : null);
    this.isFound = !!position?.coords;
    if (this.isFound)
      for (const identifier of ['noGps', 'noGpsPermission']) this.utilities.dismissToast(identifier);
    this.settling.resolve();
    this.changedPosition.next(this.position());
  }
}
