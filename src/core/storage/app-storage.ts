import { Injectable } from '@angular/core';
import { DeviceStore } from './device-store';

/** What the app remembers on this device, whoever is signed in. What is the user's goes into `UserStorage`. */
@Injectable({ providedIn: 'root' })
export class AppStorage extends DeviceStore {
  constructor() {
    super('app-storage');
  }
}
