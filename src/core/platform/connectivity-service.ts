import { Injectable } from '@angular/core';
import { Subject } from 'rxjs';

/** Whether there is a network, and the news that the map service's script has arrived. */
@Injectable({ providedIn: 'root' })
export class ConnectivityService {
  /** Fires once per start of the app and ends; who comes later finds the map library in place. */
  readonly googleMapsServicesLoaded = new Subject<true>();

  isOnline(): boolean {
    return navigator.onLine;
  }

  isOffline(): boolean {
    return !this.isOnline();
  }
}
