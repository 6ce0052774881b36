import { Component, input } from '@angular/core';
import { PeriodsComponent } from '@components/periods';
import { TranslatePipe } from '@core/texts/translator';
import type { EvseModel } from '@models/evse';
import type { LocationModel } from '@models/location';
import { EvseCard } from './evse-card';

/** What a driver wants to know of a location: its charging points first, then the rest. */
@Component({
  selector: 'location-details-enduser',
  imports: [EvseCard, PeriodsComponent, TranslatePipe],
  templateUrl: './location-details-enduser.html',
  styleUrl: './location-details-enduser.css',
})
export class LocationDetailsEnduserComponent {
  readonly location = input<LocationModel>();
  /** In the order in which they show. */
  readonly sortedEvses = input<readonly EvseModel[]>([]);
}
