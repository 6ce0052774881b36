/*
 * Builds the actions that partners get for a location, without those that their edition disables.
 * Both functions call `inject()`, so the list has to be built in an injection context, for example
 * while a component is being constructed. The location isn't known at that time: it is passed to
 * `run` later, which works with the services captured before.
 */
import { inject } from '@angular/core';
import type { FloatingAction } from '@components/floating-actions';
import { ClientResource } from '@core/editions/client-resource';
import { NavService } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { Overlays } from '@core/overlays/overlays';
import { addStationAction } from '@core/products/add-assets-service';
import { TariffZoneResource } from '@core/stations/tariff-zone-resource';
import { text } from '@core/texts/translator';
import type { LocationModel } from '@models/location';
import type { TariffZone } from '@models/tariff-zone';

/** An entry of the button that floats over the details of a location. */
export interface LocationAction extends FloatingAction {
  readonly run: (location: LocationModel) => unknown;
}

/** What site partners may do with a location of theirs, as their edition has it. */
export function listPartnerActions(): readonly LocationAction[] {
  const clientResource = inject(ClientResource);
  const nav = inject(NavService);
  const addStation = addStationAction();
  const changeTariffZone = createTariffChange();

  // The switches disable, hence the negation: a switch that is not set keeps its action. A
  // disabled one leaves `false` in its place, which the filter at the end removes without changing
  // the order of the rest.
  const actions: readonly (LocationAction | false)[] = [
    !clientResource.getLppDisableNewChargingStations() && {
      label: text('Ladesäule hinzufügen'),
      icon: 'lm-plus',
      run: addStation,
    },
    !clientResource.getLppDisableTariffChange() && {
      label: text('Tarif ändern'),
      icon: 'swap',
      run: changeTariffZone,
    },
    !clientResource.getlppDisableEditChargingPointOperation() && {
      label: text('Stammdaten bearbeiten'),
      icon: 'lm-pencil',
      run: (location) => {
        const { country, operatorId, id } = location;
        // Country DE, operator ABC and id 42 make the `locationString` DE-ABC-42.
        return nav.main.push('location-add', {
          location,
          locationString: `${country}-${operatorId}-${id}`,
        });
      },
    },
  ];
  return actions.filter((action) => !!action);
}

/** Lets the user choose a tariff zone and assigns it. */
function createTariffChange() {
  const overlays = inject(Overlays);
  const tariffZoneResource = inject(TariffZoneResource);
  const assign = action({
    mayRepeat: true,
    send: (zone: TariffZone, { id }: LocationModel) => tariffZoneResource.changeZone(zone, id),
    // An empty message from the server counts as none, so the text here takes its place.
    success: ({ messageLocalized }) => messageLocalized || text('Der Tarif wurde geändert.'),
  });

  return async (location: LocationModel) => {
    const zone = await overlays.openModal('tariff-overview');
    // Without a chosen zone nothing is sent.
    if (zone) await assign(zone, location);
  };
}
