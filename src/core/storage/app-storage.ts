import { Injectable } from '@angular/core';
import { DeviceStore } from './device-store';

/** Keys that the start-up shares with a page. */
export const overviewSegmentKey = 'locationOverviewSegment';
export const introductionFinishedKey = 'introductionWizardFinished';

/** What the app remembers on this device, whoever is signed in. What is the user's goes into `UserStorage`. */
@Injectable({ providedIn: 'root' })
export class AppStorage extends DeviceStore {
  constructor() {
    super('app-storage');
  }
}
