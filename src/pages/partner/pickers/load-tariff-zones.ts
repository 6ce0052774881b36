/*
 * Builds a loader that fetches the tariff zones and filters them here, by comparing isAdHoc with
 * the flag.
 */
import { inject } from '@angular/core';
import { map } from 'rxjs';
import { Loader } from '@core/loading/loader';
import { TariffZoneResource } from '@core/stations/tariff-zone-resource';
import { text } from '@core/texts/translator';
import type { TariffZone } from '@models/tariff-zone';

/** The contract's ad hoc tariffs or its ordinary ones. */
export function loadTariffZones({ adHoc }: { adHoc: boolean }): Loader<TariffZone[]> {
  // Needs an injection context, so call loadTariffZones from a field initializer or a constructor,
  // as both tariff pickers do.
  const tariffZoneResource = inject(TariffZoneResource);
  const isWanted = (zone: TariffZone) => tariffZoneResource.isAdHoc(zone) === adHoc;
  return new Loader(
    () => tariffZoneResource.getEmobilityTariffZones().pipe(map((zones) => zones.filter(isWanted))),
    { failure: text('Die Tarife konnten nicht geladen werden.') },
  );
}
