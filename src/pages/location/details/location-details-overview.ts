import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  input,
  linkedSignal,
  signal,
} from '@angular/core';
import { IonBackdrop } from '@ionic/angular/ion-backdrop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { firstValueFrom, lastValueFrom, type Subscription, tap } from 'rxjs';
import { PageHeader } from '../../../components/page-header';
import { ClientResource } from '../../../core/editions/client-resource';
import { NavService } from '../../../core/navigation/nav-service';
import { isOffered, type Page, PAGE_TABLE } from '../../../core/navigation/page-table';
import { Overlays } from '../../../core/overlays/overlays';
import { Utilities } from '../../../core/overlays/utilities';
import { messageOf } from '../../../core/rest/envelope';
import { UserResource } from '../../../core/session/user-resource';
import { LocationResource } from '../../../core/stations/location-resource';
import { TariffZoneResource } from '../../../core/stations/tariff-zone-resource';
import { ClientTextPipe } from '../../../core/texts/client-text-pipe';
import { text, TranslatePipe } from '../../../core/texts/translator';
import { ClientType } from '../../../models/edition-enums';
import type { EvseModel } from '../../../models/evse';
import type { LocationModel } from '../../../models/location';
import type { TariffZone } from '../../../models/tariff-zone';
import { LocationDetailsEnduserComponent } from './location-details-enduser';

interface Action {
  readonly label: string;
  readonly icon: string;
  readonly run: (location: LocationModel) => unknown;
}

/** Free charging points first, then by id. */
const byAvailability = (a: EvseModel, b: EvseModel) =>
  Number(b.availableNow) - Number(a.availableNow) || (a.id < b.id ? -1 : 1);

/** One charging location, for drivers and for those who run it. */
@Component({
  selector: 'location-details-overview',
  imports: [
    ClientTextPipe,
    IonBackdrop,
    IonButton,
    IonContent,
    LocationDetailsEnduserComponent,
    PageHeader,
    TranslatePipe,
  ],
  templateUrl: './location-details-overview.html',
  styleUrl: './location-details-overview.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class LocationDetailsOverviewComponent {
  /** Shown at first; whoever comes back to the page sees what the server says then. */
  readonly location = input<LocationModel>();
  readonly locationId = input<number | string>();
  /** These two only complete the page's address. */
  readonly countryId = input<string>();
  readonly operatorId = input<string>();

  protected readonly clientResource = inject(ClientResource);
  private readonly locationResource = inject(LocationResource);
  private readonly nav = inject(NavService);
  private readonly overlays = inject(Overlays);
  private readonly pages = inject(PAGE_TABLE);
  private readonly tariffZoneResource = inject(TariffZoneResource);
  private readonly userResource = inject(UserResource);
  private readonly utilities = inject(Utilities);

  protected readonly isForDrivers = this.clientResource.getClientType() === ClientType.ENDNUTZER;
  protected readonly isForPartners = this.clientResource.getClientType() === ClientType.STANDORTPARTNER;
  protected readonly shown = linkedSignal<LocationModel | null>(() => this.location() ?? null);
  protected readonly sortedEvses = computed(() => this.shown()?.evses.toSorted(byAvailability) ?? []);
  protected readonly actionsAreOpen = signal(false);
  protected readonly actions = this.listActions();

  private signIns: Subscription | undefined;
  private isChoosingTariff = false;

  ionViewWillEnter(): void {
    this.signIns = this.userResource.userLogin.subscribe(() => this.loadLocationData());
    void this.loadLocationData();
  }

  ionViewDidLeave(): void {
    this.signIns?.unsubscribe();
    this.signIns = undefined;
    this.shown.set(null);
  }

  protected run(action: Action, location: LocationModel): void {
    this.actionsAreOpen.set(false);
    action.run(location);
  }

  protected reportDisturbance(location: LocationModel, evse?: EvseModel): void {
    void this.overlays.openModal('disturbance-report', {
      countryId: location.country,
      operatorId: location.operatorId,
      locationId: location.id,
      location,
      roaming: location.roaming,
      evse,
      evseId: evse?.id ?? null,
    });
  }

  private async loadLocationData(): Promise<void> {
    if (this.shown()) return;
    try {
      await this.overlays.whileLoading(() =>
        lastValueFrom(
          this.locationResource.queryCachedLocation(parseInt(String(this.locationId()), 10)).pipe(
            tap((location) => {
              if (!location) throw new Error('The server knows no such location.');
              if (this.signIns) this.shown.set(location);
            }),
          ),
        ),
      );
    } catch {
      this.utilities.displayToast(text('Leider ist ein Fehler beim Abruf der Standortdaten aufgetreten.'));
    }
  }

  private listActions(): readonly Action[] {
    const isReady = (page: Page) => this.isForPartners && isOffered(this.pages[page]);
    return [
      this.isForDrivers && {
        label: text('Navigation starten'),
        icon: 'lm-navigation',
        run: (location: LocationModel) => location.startNavigation(),
      },
      {
        label: text('Störung melden'),
        icon: 'lm-warning',
        run: (location: LocationModel) => this.reportDisturbance(location),
      },
      isReady('location-add-assets') &&
        !this.clientResource.getLppDisableNewChargingStations() && {
          label: text('Ladesäule hinzufügen'),
          icon: 'lm-plus',
          run: (location: LocationModel) => this.addEmobilityAsset(location),
        },
      isReady('tariff-overview') &&
        !this.clientResource.getLppDisableTariffChange() && {
          label: text('Tarif ändern'),
          icon: 'swap',
          run: (location: LocationModel) => this.changeTariffZone(location),
        },
      isReady('location-add') &&
        !this.clientResource.getlppDisableEditChargingPointOperation() && {
          label: text('Stammdaten bearbeiten'),
          icon: 'lm-pencil',
          run: (location: LocationModel) => this.editLocation(location),
        },
    ].filter((action) => !!action);
  }

  private addEmobilityAsset(location: LocationModel): void {
    void this.nav.push('location-add-assets', {
      location,
      countryId: location.country,
      operatorId: location.operatorId,
      locationId: location.id,
    });
  }

  private editLocation(location: LocationModel): void {
    const { country, operatorId, id } = location;
    void this.nav.main.push('location-add', { location, locationString: `${country}-${operatorId}-${id}` });
  }

  private async changeTariffZone(location: LocationModel): Promise<void> {
    if (this.isChoosingTariff) return;
    this.isChoosingTariff = true;
    const modal = await this.overlays.openModal<'tariff-overview', TariffZone>('tariff-overview');
    const zone = await modal.closed;
    this.isChoosingTariff = false;
    if (!zone) return;
    try {
      const { messageLocalized } = await firstValueFrom(
        this.tariffZoneResource.changeEmobilityTariffZoneByLocationId([zone.id], [location.id]),
      );
      this.utilities.displayToast(messageLocalized);
    } catch (error) {
      this.utilities.displayToast(messageOf(error));
    }
  }
}
