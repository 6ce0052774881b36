import { Component, input, output } from '@angular/core';
import { ConnectorInfoComponent } from '@components/connector-info';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import type { LocationModel } from '@models/location';

/** One location in the list. A tap anywhere but on the navigation chooses it. */
@Component({
  selector: 'location-row',
  imports: [ClientTextPipe, ConnectorInfoComponent, TranslatePipe],
  templateUrl: './location-row.html',
  styleUrl: './location-row.css',
})
export class LocationRow {
  readonly location = input.required<LocationModel>();
  readonly chosen = output();
}
