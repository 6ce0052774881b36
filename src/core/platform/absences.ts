import { Injectable } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { filter, fromEvent, scan, timeInterval } from 'rxjs';

/** Whoever looks away for less comes back to what still holds. */
const longAbsence = 60_000; // ms

/** Counts how often the app has come back to the front after so long that what it knows of the world may be old. */
@Injectable({ providedIn: 'root' })
export class Absences {
  readonly count = toSignal(
    fromEvent(document, 'visibilitychange').pipe(
      timeInterval(),
      filter(({ interval }) => !document.hidden && interval >= longAbsence),
      scan((count) => count + 1, 0),
    ),
    { initialValue: 0 },
  );
}
