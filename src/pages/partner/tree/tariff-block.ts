/*
 * Splits the tariff zones of a location's tree into ad hoc and other ones and decides whether the
 * block shows at all. Both parts are computed from the tree input, so a reloaded tree updates
 * them. Service partners come from a request of their own, and a stored settings file decides
 * about the notices.
 */
import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { EMPTY } from 'rxjs';
import { CardComponent } from '@components/card';
import { ClientResource } from '@core/editions/client-resource';
import { Loader } from '@core/loading/loader';
import { Overlays } from '@core/overlays/overlays';
import { JsonStorageResource } from '@core/rest/json-storage-resource';
import { TariffZoneResource } from '@core/stations/tariff-zone-resource';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import type { LocationTree, TreeZone } from '@models/location-tree';
import { ServicePartnerResource } from '../service-partner-resource';

/** The tariffs of a partner's location, and who services it. */
@Component({
  selector: 'tariff-block',
  imports: [CardComponent, ClientTextPipe, IonButton, TranslatePipe],
  templateUrl: './tariff-block.html',
  styleUrl: './tariff-block.css',
})
export class TariffBlock {
  readonly tree = input.required<LocationTree>();

  private readonly clientResource = inject(ClientResource);
  private readonly overlays = inject(Overlays);
  private readonly servicePartnerResource = inject(ServicePartnerResource);
  private readonly tariffZoneResource = inject(TariffZoneResource);
  private readonly isAlwaysShown = this.clientResource.isKorvelinBrivo();

  protected readonly adHocTariffPrefix = this.clientResource.getAdHocTariffPrefix();
  /**
   * An arrow function, because it is also handed to find() as it is, where a method would lose its
   * this.
   */
  private readonly isAdHoc = (zone: TreeZone) => this.tariffZoneResource.isAdHoc(zone);
  protected readonly tariffZones = computed(() =>
    this.tree().tariffZones.filter((zone) => !this.isAdHoc(zone)),
  );
  /**
   * The first ad hoc zone, or undefined if the location has none.
   */
  protected readonly selectedAdHocTariff = computed(() => this.tree().tariffZones.find(this.isAdHoc));
  /**
   * Ad hoc zones do not count here: a location with nothing else hides the block, unless the
   * client is one for which it is always shown.
   */
  protected readonly isShown = computed(
    () =>
      this.isAlwaysShown ||
      (!this.clientResource.getLppDisableTariffChange() && this.tariffZones().length > 0),
  );

  /**
   * Where service partners are switched off, EMPTY completes without a value and no request is
   * made.
   */
  protected readonly servicePartners = new Loader(
    () =>
      this.clientResource.getServicePartnersIsEnabled()
        ? this.servicePartnerResource.getEmobilityServicePartnersByLocationId(this.tree().id)
        : EMPTY,
    { onEveryVisit: true },
  );
  /**
   * Undefined until the file has arrived, so there are no notices up to then.
   */
  private readonly keyValue = toSignal(inject(JsonStorageResource).getKeyValue());
  /** The edition's file only switches the notices on; their words are the edition's texts. */
  protected readonly hasNotices = computed(() => !!this.keyValue()?.tariffChangeInformation);

  /**
   * Name 'A' with description 'B' reads 'A - B'; a missing or empty description leaves just the
   * name.
   */
  protected readonly describe = ({ name, description }: TreeZone) =>
    description ? `${name} - ${description}` : name;

  protected async openAdHocTariffModal(): Promise<void> {
    await this.overlays.openModal('ad-hoc-tariff-overview', { locationId: this.tree().id });
  }
}
