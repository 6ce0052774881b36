import { Injectable } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { filter, fromEvent, map, share, timeInterval } from 'rxjs';

/** Whoever looks away for less comes back to what still holds. */
const longAbsence = 60_000; // ms

/** Knows when the app has come back to the front after so long that what it knows of the world may be old. */
@Injectable({ providedIn: 'root' })
export class Absences {
  readonly returned = fromEvent(document, 'visibilitychange').pipe(
    timeInterval(),
    filter(({ interval }) => !document.hidden && interval >= longAbsence),
    map(() => Date.now()),
    share(),
  );
  /** The last time, in milliseconds since 1970. What was known right before the start holds. */
  readonly returnedAt = toSignal(this.returned, { initialValue: Date.now() - longAbsence });
}
