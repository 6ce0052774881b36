import { Component, inject, input, output } from '@angular/core';
import { NearScreen } from '@components/loading/near-screen';
import type { LocationModel } from '@models/location';
import { LocationRow } from './location-row';

/** Some neighbours in the list, whose rows are made and dropped together. */
@Component({
  selector: 'location-group',
  imports: [LocationRow],
  template: `
    @for (location of locations(); track location.id) {
      <div class="card" role="listitem">
        @if (isFirst() || place.isNear()) {
          <location-row [location]="location" (chosen)="chosen.emit(location)" />
        }
      </div>
    }
  `,
  styles: `
    :host {
      display: grid;
      grid-template-columns: repeat(var(--columns), minmax(0, 1fr));
      gap: 12px;
      contain: layout style;
    }
    div {
      min-height: var(--row-height);
    }
  `,
  host: { role: 'none' },
  hostDirectives: [NearScreen],
})
export class LocationGroup {
  readonly locations = input.required<readonly LocationModel[]>();
  /** The rows that the user waits for at the start don't wait until they are found to be on the screen. */
  readonly isFirst = input(false);
  readonly chosen = output<LocationModel>();

  protected readonly place = inject(NearScreen);
}
