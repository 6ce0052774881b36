import { Injectable } from '@angular/core';
import { DeviceStore } from './device-store';

/** What the app remembers on this device between two starts. */
@Injectable({ providedIn: 'root' })
export class AppStorage extends DeviceStore {
  constructor() {
    super('app-storage');
  }
}
