/*
 * Decides whether map or list shows, and holds the state of the search and of a partner's empty
 * page. The segment starts from the widget's mode or the stored choice, follows the user's taps,
 * and falls back to the list whenever there is no map. Since the stored choice is read
 * asynchronously, the segment can be undefined at first. Fields are initialised in order, so the
 * injected services must stand above the fields that call them.
 */
import { Component, computed, inject, linkedSignal, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonMenuToggle } from '@ionic/angular/ion-menu-toggle';
import { IonSegment } from '@ionic/angular/ion-segment';
import { IonSegmentButton } from '@ionic/angular/ion-segment-button';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { LoadFailure } from '@components/load-failure';
import { PageHeader } from '@components/page-header';
import { ClientResource } from '@core/editions/client-resource';
import { Modular } from '@core/editions/modular';
import { MapPort } from '@core/map/map-port';
import { closeOnWayBack, pageIsFirst } from '@core/navigation/page-visits';
import { ConsentStore } from '@core/session/consent-store';
import { UserResource } from '@core/session/user-resource';
import { FilterService } from '@core/stations/filter-service';
import { LocationResource } from '@core/stations/location-resource';
import { SearchedPlace } from '@core/stations/searched-place';
import { AppStorage, overviewSegmentKey } from '@core/storage/app-storage';
import { text, TranslatePipe } from '@core/texts/translator';
import { WidgetMode } from '@models/screen-enums';
import ChargingListLocationComponent from '../list/charging-list-location';
import ChargingMapComponent from '../map/charging-map';
import { OverviewLegendComponent } from '../map/overview-legend';
import { PartnerAdditions } from './partner-additions';
import { PlaceSearch } from './place-search';

/**
 * These words are also what is stored, so renaming one would leave stored choices that match no
 * segment.
 */
type Segment = 'map' | 'list';

/** Where a driver's app begins: the charging locations, on a map or as a list. */
@Component({
  selector: 'charging-list-overview',
  imports: [
    ChargingListLocationComponent,
    ChargingMapComponent,
    IonButton,
    IonFooter,
    IonMenuToggle,
    IonSegment,
    IonSegmentButton,
    IonToolbar,
    LoadFailure,
    OverviewLegendComponent,
    PageHeader,
    PartnerAdditions,
    PlaceSearch,
    TranslatePipe,
  ],
  templateUrl: './charging-list-overview.html',
  styleUrl: './charging-list-overview.css',
})
export default class LocationOverviewContainerComponent {
  private readonly clientResource = inject(ClientResource);
  private readonly mapPort = inject(MapPort);
  private readonly storage = inject(AppStorage);
  private readonly userResource = inject(UserResource);
  protected readonly filterService = inject(FilterService);
  protected readonly searchedPlace = inject(SearchedPlace);
  private readonly locationResource = inject(LocationResource);

  /**
   * If set, it settles the first segment, and what is stored is not read.
   */
  private readonly widget = inject(Modular).getWidget();

  /**
   * Read once, so consent given later counts only for the next instance of this page. Anything but
   * true means no.
   */
  private readonly isGoogleEnabled = inject(ConsentStore).hasGoogleConsent() === true;
  /** Without its consent or its library there is no map, and nothing to choose from. */
  protected readonly hasMap = computed(() => this.isGoogleEnabled && !this.mapPort.isMissing());
  /**
   * Without a widget both are offered, as each is withdrawn only by the mode that is meant for the
   * other.
   */
  protected readonly offersMap = this.widget !== WidgetMode.LISTONLY;
  protected readonly offersList = this.widget !== WidgetMode.MAPONLY;
  protected readonly heading = this.clientResource.isDriverApp()
    ? text('Ladestationen')
    : text('Meine Standorte');

  /**
   * Stays undefined if the edition has no legend. The icons are made once here, and each is added
   * to a copy of its entry.
   */
  protected readonly legendEntrys = this.clientResource.getLegendEntrys()?.map((entry) => ({
    ...entry,
    icon: this.locationResource.markerIcons.getIconSvg(
      entry.iconVehile,
      entry.iconStatus,
      entry.isRoaming,
      true,
    ),
  }));

  /** Signed-in site partners can add locations. */
  protected readonly offersAdditions = computed(
    () =>
      this.userResource.isAuthenticated &&
      this.clientResource.isPartnerApp() &&
      !this.clientResource.getLppDisableNewLocation(),
  );
  /**
   * False until something is known, so that the empty state does not flash up before the first
   * answer.
   */
  protected readonly lacksLocations = signal(false);
  /** Site partners without a location see neither map nor list, but how to add one. */
  protected readonly isEmpty = computed(() => this.offersAdditions() && this.lacksLocations());

  /** A map that arrives late does not replace the list that the user is reading. */
  protected readonly segment = linkedSignal<boolean, Segment | undefined>({
    source: this.hasMap,
    // Without a map this gives 'list', which becomes the previous value and so remains when a map
    // turns up. With a map from the start there is no previous value, and undefined leaves the
    // choice to the constructor.
    computation: (hasMap, previous) => (hasMap ? previous?.value : 'list'),
  });
  protected readonly searchActive = signal(false);

  /** The filter stays with the page at the bottom. */
  protected readonly isFirstPage = pageIsFirst();

  /**
   * The stored segment only fills a gap: if 'map' was stored but the user has already tapped the
   * list, the list remains. hasMap is asked again because it may have changed while the storage
   * was read.
   */
  constructor() {
    closeOnWayBack(this.searchActive, () => this.searchActive.set(false));
    this.searchedPlace.forgetMapStart();
    // A quick user has chosen by then.
    void this.chooseSegment().then((stored) =>
      this.segment.update((chosen) => chosen ?? (this.hasMap() ? stored : 'list')),
    );
  }

  /**
   * Only a choice made through here is stored. The fallback to the list for want of a map is not,
   * so a stored 'map' survives it.
   */
  protected updateSegment(segment: Segment): void {
    this.segment.set(segment);
    void this.storage.set(overviewSegmentKey, segment);
  }

  /**
   * Also forgets the place, whereas the way back merely closes the search and leaves the place as
   * it is.
   */
  protected clearSearch(): void {
    this.searchActive.set(false);
    this.searchedPlace.set(null);
  }

  /**
   * A widget mode whose value begins with 'map' opens the map, any other the list. Without a
   * widget the stored choice counts, and the map if nothing has been stored yet.
   */
  private async chooseSegment(): Promise<Segment> {
    if (this.widget) return this.widget.startsWith('map') ? 'map' : 'list';
    return (await this.storage.get<Segment>(overviewSegmentKey)) ?? 'map';
  }
}
