import {
  Component,
  DestroyRef,
  effect,
  type ElementRef,
  inject,
  signal,
  untracked,
  viewChild,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonProgressBar } from '@ionic/angular/ion-progress-bar';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { debounceTime, filter, fromEvent, merge, Subscription } from 'rxjs';
import { PageHeader } from '@components/page-header';
import { ClientResource } from '@core/editions/client-resource';
import { EventBus } from '@core/events';
import { MapPort, type Maps } from '@core/map/map-port';
import { MenuSwipe } from '@core/navigation/menu-swipe';
import { NavService, OWN_PAGE } from '@core/navigation/nav-service';
import { afterAbsence, closeOnWayBack } from '@core/navigation/page-visits';
import { ConnectivityService } from '@core/platform/connectivity-service';
import { Overlays } from '@core/overlays/overlays';
import { Utilities } from '@core/overlays/utilities';
import type { DevicePosition } from '@core/platform/geolocation';
import { OutsideBrowser } from '@core/platform/outside-browser';
import { type AppSettings, SettingsStore } from '@core/settings/settings-store';
import { ChargingSessions } from '@core/charging/charging-sessions';
import { UserResource } from '@core/session/user-resource';
import { FilterService } from '@core/stations/filter-service';
import { MapLocationResource } from '@core/stations/map-location-resource';
import { getColoRgbString } from '@core/stations/marker-icons';
import { positionUnknown, PositionService } from '@core/stations/position-service';
import { SearchedPlace, type SearchPlace } from '@core/stations/searched-place';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe } from '@core/texts/translator';
import type { LocationModel } from '@models/location';
import { MapType } from '@models/session-enums';
import type { Coordinates } from '@models/station-context';
import { detailsOf } from '../details/details-of';
import { noLocations } from '../no-locations';
import { partnerReturns } from '../partner-returns';
import { ClustererRenderer } from './clusterer-renderer';
import { LocationPanel } from './location-panel';
import { closeZoom, MapStart } from './map-start';
import { PositionMarker } from './position-marker';
import { SelectedStation } from './selected-station';
import { StationMarkers } from './station-markers';

/** The smallest zoom at which a move of the map loads locations. */
const maxZoomLevel = 10;

const refilterAfter = 500; // ms

/** The map with the charging locations in sight, and what there is to know about the one that was tapped. */
@Component({
  selector: 'charging-map',
  imports: [ClientTextPipe, IonProgressBar, IonSpinner, LocationPanel, PageHeader, TranslatePipe],
  templateUrl: './charging-map.html',
  styleUrl: './charging-map.css',
  providers: [SelectedStation],
})
export default class ChargingMapComponent {
  private readonly clientResource = inject(ClientResource);
  private readonly userResource = inject(UserResource);
  private readonly settingsStore = inject(SettingsStore);
  private readonly positionService = inject(PositionService);
  private readonly searchedPlace = inject(SearchedPlace);
  private readonly mapLocationResource = inject(MapLocationResource);
  private readonly filterService = inject(FilterService);
  private readonly mapPort = inject(MapPort);
  private readonly mapStart = inject(MapStart);
  private readonly nav = inject(NavService);
  private readonly browser = inject(OutsideBrowser);
  private readonly overlays = inject(Overlays);
  private readonly utilities = inject(Utilities);
  private readonly clientText = inject(ClientTextPipe);
  private readonly connectivity = inject(ConnectivityService);
  private readonly destroyRef = inject(DestroyRef);
  private readonly events = inject(EventBus);
  protected readonly selected = inject(SelectedStation);

  /** The map is one side of the overview, but has a link of its own, too. */
  protected readonly isPage = inject(OWN_PAGE).page === 'charging-map';

  private readonly element = viewChild<ElementRef<HTMLElement>>('map');
  protected readonly loadingPosition = signal(true);
  protected readonly loadingLocations = signal(false);
  /** The user has zoomed out so far that nothing is loaded any more. */
  protected readonly isTooFar = signal(false);

  private maps: Maps | undefined;
  private map: google.maps.Map | undefined;
  private markers: StationMarkers | undefined;
  private positionMarker: PositionMarker | undefined;
  private trafficLayer: google.maps.TrafficLayer | undefined;
  private listeners: readonly google.maps.MapsEventListener[] = [];
  /** All that has been loaded while this map is shown. */
  private readonly locations = new Map<number, LocationModel>();
  private areaRequest = Subscription.EMPTY;
  /** A load that nobody has asked for makes way for any other. */
  private isAsked = true;
  private hasLoaded = false;
  private openedAt = '';

  constructor() {
    closeOnWayBack(this.selected.isOpen, () => this.selected.close());
    effect(() => {
      const { maps } = this.mapPort;
      const element = this.element()?.nativeElement;
      if (maps && element) untracked(() => void this.initMap(maps, element));
    });

    const { userLogin } = this.userResource;
    const { transactionStarted } = inject(ChargingSessions);
    const { cameOnline } = this.connectivity;
    merge(userLogin, transactionStarted, partnerReturns(), cameOnline.pipe(filter(() => this.mayLoad)))
      .pipe(takeUntilDestroyed())
      .subscribe(() => this.loadLocations());
    afterAbsence(() => this.mayLoad && this.loadLocations({ isAsked: false }));
    this.filterService.filterUpdated
      .pipe(debounceTime(refilterAfter), takeUntilDestroyed())
      .subscribe(() => this.refilter());
    this.mapLocationResource.changedPosition
      .pipe(takeUntilDestroyed())
      .subscribe((position) => this.positionChanged(position));
    this.searchedPlace.changed.pipe(takeUntilDestroyed()).subscribe((place) => this.placeSearched(place));
    effect(() => {
      const settings = this.settingsStore.settings();
      this.map?.setOptions(this.toOptions(settings));
    });

    this.destroyRef.onDestroy(inject(MenuSwipe).hold());
    this.destroyRef.onDestroy(
      this.events.subscribe('map:traffic', (isShown) =>
        this.trafficLayer?.setMap(isShown ? this.map! : null),
      ),
    );
    this.destroyRef.onDestroy(() => {
      this.areaRequest.unsubscribe();
      // The service never frees a map, nor what is on it.
      this.markers?.stop();
      this.positionMarker?.hide();
      for (const listener of this.listeners) listener.remove();
    });
  }

  /** Loads the area in sight, unless that is under way. */
  protected reload(): void {
    if (!this.loadingLocations() || !this.isAsked) this.loadLocations();
  }

  /**
   * Leads to the device, unless the user has moved the map on before it was found. After a flick it still moves by itself:
   * only what has changed since a touch is the user's doing.
   */
  protected async showPosition(): Promise<void> {
    const gestures = ['pointerdown', 'wheel', 'keydown'].map((name) =>
      fromEvent(this.element()!.nativeElement, name, { capture: true }),
    );
    let touchedAt: string | undefined;
    const touches = merge(this.searchedPlace.changed, ...gestures)
      .pipe(filter(Boolean))
      .subscribe((cause) => (touchedAt ??= cause instanceof Event ? this.view : 'elsewhere'));
    this.loadingPosition.set(true);
    const position = await this.positionService.locate();
    this.loadingPosition.set(false);
    touches.unsubscribe();
    if (!position) this.utilities.displayToast(positionUnknown, { identifier: 'noGps' });
    else if (touchedAt === undefined || touchedAt === this.view) this.relocateMapCenter(position.coords);
  }

  private relocateMapCenter({ latitude, longitude }: Coordinates): void {
    this.map?.moveCamera({ center: { lat: latitude, lng: longitude }, zoom: closeZoom });
  }

  protected toggleMapType(): void {
    if (!this.map) return;
    const { mapType } = this.settingsStore.settings();
    const other = mapType === MapType.HYBRID ? MapType.ROADMAP : MapType.HYBRID;
    this.map.setMapTypeId(this.maps!.MapTypeId[other]);
    this.settingsStore.saveSettings({ mapType: other });
  }

  protected openDetails(location: LocationModel): void {
    // What only the marker knows is too little for that page, which then loads it by itself.
    const known = this.selected.hasDetails ? location : undefined;
    void this.nav.main.push('location-details-overview', { ...detailsOf(location), location: known });
  }

  /** The map's own links open in windows, which the installed app has none of. */
  protected mapClicked(event: Event): void {
    const link = (event.target as Element).closest<HTMLAnchorElement>('a[target="_blank"]');
    if (!link) return;
    event.preventDefault();
    this.browser.openSystem(link.href);
  }

  private async initMap(maps: Maps, element: HTMLElement): Promise<void> {
    const view = await this.mapStart.findView();
    if (this.destroyRef.destroyed) return;
    const settings = this.settingsStore.settings();
    const map = new maps.Map(element, {
      ...view,
      mapTypeId: maps.MapTypeId[settings.mapType],
      disableDefaultUI: true,
      clickableIcons: false,
    });
    this.maps = maps;
    this.map = map;
    this.openedAt = this.view;
    map.setOptions(this.toOptions(settings));
    const markers = new StationMarkers({
      maps,
      map,
      relativeSize: this.clientResource.getRelativeMarkerSize() ?? 1,
      ...this.groupMarkers(maps),
      isWanted: this.filterService.filterLocation,
      titleOf: ({ name, overallStatus }) => `${name}: ${this.clientText.word(overallStatus)}`,
      onTap: (location) => this.markerTapped(location),
    });
    this.markers = markers;
    this.trafficLayer = new maps.TrafficLayer();
    // A new map shows none, whatever the filter's switch still says of the one before.
    this.events.publish('map:traffic', false);
    this.listeners = [
      map.addListener('click', () => this.selected.close()),
      map.addListener('bounds_changed', () => this.areaChanged()),
      map.addListener('zoom_changed', () => this.zoomChanged()),
      map.addListener('idle', () => markers.refresh()),
      map.addListener('tilesloaded', () => this.mapPort.mapHasLoaded()),
    ];
    if (this.mapLocationResource.donePositioning)
      this.positionChanged(this.mapLocationResource.currentPosition);
  }

  private groupMarkers(maps: Maps) {
    if (!this.clientResource.getUseClusterMarkers()) return {};
    const { available } = this.clientResource.getClientMarkerColors();
    return { renderer: new ClustererRenderer(maps, getColoRgbString(available)) };
  }

  private toOptions({ mapControls, mapStyle }: AppSettings): google.maps.MapOptions {
    return {
      zoomControl: mapControls,
      zoomControlOptions: { position: this.maps!.ControlPosition.RIGHT_CENTER },
      styles: mapStyle.style as unknown as google.maps.MapTypeStyle[],
    };
  }

  private areaChanged(): void {
    if (this.mayLoad && !this.overlays.loginModalIsOpen) this.reload();
  }

  /** A map that opens from afar, for want of a position, must not stay empty. */
  private get mayLoad(): boolean {
    return !this.hasLoaded || this.map!.getZoom()! >= maxZoomLevel;
  }

  private zoomChanged(): void {
    const zoom = this.map!.getZoom()!;
    console.debug(`Zoom level changed to ${zoom}`);
    this.isTooFar.set(zoom < maxZoomLevel);
  }

  /** Loads the area in sight; what another load still had to bring is dropped. Nobody hears of a load they didn't ask for. */
  private loadLocations({ isAsked = true } = {}): void {
    const area = this.findArea();
    if (!area) return;
    this.areaRequest.unsubscribe();
    this.isAsked = isAsked;
    this.loadingLocations.set(true);
    const end = () => {
      this.loadingLocations.set(false);
      // The user has moved on meanwhile.
      if (this.findArea()!.join() !== area.join()) this.areaChanged();
    };
    this.areaRequest = this.mapLocationResource.queryCachedLocationsByBounds(...area).subscribe({
      next: (locations) => this.merge(locations),
      complete: () => {
        this.hasLoaded = true;
        if (isAsked && !this.locations.size && !this.userResource.isAuthenticated) {
          this.utilities.displayToast(noLocations, { identifier: 'nolocations' });
        }
        this.selected.refresh();
        end();
      },
      error: () => {
        end();
        // The strip above all pages says so.
        if (!isAsked || this.connectivity.isUnreachable()) return;
        this.utilities.displayToast(text('Leider konnten die Standorte nicht geladen werden.'), {
          identifier: 'failedLoadLocations',
        });
      },
    });
  }

  /** What the map shows: it differs from where the map has opened as soon as somebody has moved it. */
  private get view(): string {
    const center = this.map?.getCenter();
    return [center?.lat(), center?.lng(), this.map?.getZoom()].join();
  }

  /** The corners of what is in sight, in degrees: north, east, south and west. */
  private findArea(): [number, number, number, number] | undefined {
    const bounds = this.map?.getBounds();
    if (!bounds) return undefined;
    const [northEast, southWest] = [bounds.getNorthEast(), bounds.getSouthWest()];
    return [northEast.lat(), northEast.lng(), southWest.lat(), southWest.lng()];
  }

  private refilter(): void {
    this.markers?.update(this.locations.values());
    const shown = this.selected.location();
    if (shown && !this.filterService.filterLocation(shown)) this.selected.close();
  }

  private merge(loaded: readonly LocationModel[]): void {
    console.debug(`Loaded ${loaded.length} locations`);
    const news = loaded.filter((location) => location !== this.locations.get(location.id));
    for (const location of news) this.locations.set(location.id, location);
    this.markers!.update(news);
  }

  private markerTapped(location: LocationModel): void {
    const { latitude: lat, longitude: lng } = location.coordinates;
    this.map!.panTo({ lat, lng });
    this.selected.select(location);
    // Above the panel they would lie over the marker.
    for (const identifier of ['noGps', 'noGpsPermission']) this.utilities.dismissToast(identifier);
  }

  private positionChanged(position: DevicePosition | null): void {
    this.loadingPosition.set(false);
    if (!this.map) return;
    if (position) {
      // Only a map that nobody has touched yet goes to the device. A place that was searched for counts as touched.
      const isUntouched =
        !this.positionMarker && this.view === this.openedAt && !this.searchedPlace.current();
      this.positionMarker ??= new PositionMarker(this.maps!, this.map);
      this.positionMarker.show(position);
      if (isUntouched) this.relocateMapCenter(position.coords);
      return;
    }
    this.positionMarker?.hide();
    if (!this.locations.size) this.reload();
  }

  private placeSearched(place: SearchPlace | null): void {
    console.debug('Place searched', place);
    if (!place) return;
    this.selected.close();
    this.relocateMapCenter(place);
    this.loadLocations();
  }
}
