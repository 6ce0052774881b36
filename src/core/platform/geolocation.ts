import { inject, Injectable } from '@angular/core';
import { askInTurn } from './ask-in-turn';
import { PlatformService } from './platform-service';

export interface DevicePosition {
  /** Degrees, and metres of accuracy. */
  readonly coords: Pick<GeolocationCoordinates, 'latitude' | 'longitude' | 'accuracy'>;
  /** When the device was there, in milliseconds since 1970. */
  readonly timestamp?: number;
}

/** Whether the app may know where it is. "off": the device's own switch for all apps. */
export type PositionAccess = 'granted' | 'prompt' | 'denied' | 'off';

const options: PositionOptions = { timeout: 5000, enableHighAccuracy: true };

const timedOut = 'OS-PLUG-GLOC-0010';

const plugin = () => import('@capacitor/geolocation');

type Permissions = Record<'location' | 'coarseLocation', string>;

const toAccess = ({ location, coarseLocation }: Permissions): PositionAccess => {
  if ([location, coarseLocation].includes('granted')) return 'granted';
  return location.startsWith('prompt') ? 'prompt' : 'denied';
};

/** The device's location services. A browser asks its user by itself as soon as it is asked for a position. */
@Injectable({ providedIn: 'root' })
export class Geolocation {
  private readonly isDevice = inject(PlatformService).isDevice;

  async getAccess(): Promise<PositionAccess> {
    if (!this.isDevice) return 'granted';
    const { Geolocation } = await plugin();
    // The plugin refuses to tell while location services are off.
    return Geolocation.checkPermissions().then(toAccess, () => 'off');
  }

  async requestAccess(): Promise<PositionAccess> {
    const { Geolocation } = await plugin();
    return askInTurn(() => Geolocation.requestPermissions()).then(toAccess, () => 'denied');
  }

  async getCurrentPosition(): Promise<DevicePosition> {
    if (!this.isDevice) {
      return new Promise((resolve, reject) =>
        navigator.geolocation.getCurrentPosition(resolve, reject, options),
      );
    }
    const { Geolocation } = await plugin();
    // Android would ask those again who allow only the approximate position.
    const isPrecise = (await Geolocation.checkPermissions()).location === 'granted';
    return Geolocation.getCurrentPosition({ ...options, enableHighAccuracy: isPrecise });
  }

  async watchPosition(
    onPosition: (position: DevicePosition | null) => void,
    onError: (error: unknown) => void,
  ): Promise<void> {
    if (!this.isDevice) return void navigator.geolocation.watchPosition(onPosition, onError);
    const { Geolocation } = await plugin();
    const id = await Geolocation.watchPosition({}, (position, error?: { code?: string }) => {
      if (!error) return onPosition(position);
      onError(error);
      // The plugin ends a watch that times out, on iOS also when a single request does: in a garage, for instance.
      if (error.code !== timedOut) return;
      Geolocation.clearWatch({ id })
        .catch(() => undefined)
        .then(() => this.watchPosition(onPosition, onError))
        .catch(onError);
    });
  }
}
