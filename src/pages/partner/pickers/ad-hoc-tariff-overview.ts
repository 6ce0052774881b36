/*
 * Lists the ad hoc tariffs and closes the modal with the one chosen. The locationId input decides
 * the path: without it a row closes at once with its zone, and with it the row first sends the
 * change for that location through setNewAdHocTariff, which closes the modal when done.
 */
import { Component, inject, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { LoadState } from '@components/loading/load-state';
import { PageHeader } from '@components/page-header';
import { ClientResource } from '@core/editions/client-resource';
import { closeWith } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { TariffZoneResource } from '@core/stations/tariff-zone-resource';
import { text } from '@core/texts/translator';
import type { TariffZone } from '@models/tariff-zone';
import { loadTariffZones } from './load-tariff-zones';
import { PickerRow } from './picker-row';

/** Picks an ad hoc tariff. Opened as a modal. */
@Component({
  selector: 'ad-hoc-tariff-overview',
  imports: [IonContent, LoadState, PageHeader, PickerRow],
  template: `
    <page-header heading="Ad-Hoc Tarif" [hasMenu]="false" [isClosable]="true" />
    <ion-content>
      <load-state
        [of]="tariffZones"
        [isEmpty]="!tariffZones.value()?.length"
        emptyText="Derzeit stehen keine Tarife zur Auswahl."
      />
      <div class="page-text">
        @for (zone of tariffZones.value(); track zone.id) {
          <picker-row
            [name]="zone.name"
            [description]="zone.description"
            (chosen)="locationId() === undefined ? close(zone) : setNewAdHocTariff(zone)"
          />
        }
      </div>
    </ion-content>
  `,
})
export default class AdHocTariffOverviewComponent {
  /** The location that gets the tariff before the modal closes. Without one, the opener assigns it. */
  readonly locationId = input<number>();

  private readonly tariffZoneResource = inject(TariffZoneResource);
  private readonly isKorvelinBrivo = inject(ClientResource).isKorvelinBrivo();

  readonly close = closeWith<TariffZone>();

  protected readonly tariffZones = loadTariffZones({ adHoc: true });
  protected readonly setNewAdHocTariff = action({
    mayRepeat: true,
    // The assertion on locationId() holds because the template runs this action only when the id
    // is not undefined. An id of 0 would still count as a location.
    send: (zone: TariffZone) => this.tariffZoneResource.changeZone(zone, this.locationId()!),
    // The message from the response is preferred. The fixed text takes over when that message is
    // empty or isKorvelinBrivo is set.
    success: ({ messageLocalized }) =>
      (!this.isKorvelinBrivo && messageLocalized) ||
      text('Der ausgewählte Ad-Hoc-Tarif wurde erfolgreich geändert.'),
    // Closes with the same zone that was sent, so the opener gets a result of the same type on
    // both paths.
    done: (_, zone) => this.close(zone),
  });
}
