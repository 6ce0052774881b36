import { inject } from '@angular/core';
import { defer, EMPTY, map, type Observable } from 'rxjs';
import { LocationModel } from '@models/location';
import type { Coordinates, StationContext } from '@models/station-context';
import type { LocationRow } from '@models/station-rows';
import { metresBetween } from '../map/distance';
import { MapPort } from '../map/map-port';
import { NavigationLauncher } from '../platform/navigation-launcher';
import { readList, type Reader } from '../rest/envelope';
import { RestResource } from '../rest/rest-resource';
import { text } from '../texts/translator';
import { EvseResource } from './evse-resource';
import { FilterService } from './filter-service';
import { MarkerIcons } from './marker-icons';
import { PositionService } from './position-service';
import { SearchedPlace } from './searched-place';

/** An address as contracts hold it: the billing address is a site partner's location. */
export type AddressFields = Partial<
  Record<
    `billing_${'street' | 'houseNumber' | 'zip' | 'city'}` | 'street' | 'houseNumber' | 'zip' | 'city',
    string
  >
>;

/**
 * What list and map have in common: they read locations, and know where device and searched place are. Neither delivers
 * a location as it was before the last time.
 */
export abstract class StationResource extends RestResource implements StationContext {
  readonly filterService = inject(FilterService);
  readonly evseResource = inject(EvseResource);
  readonly markerIcons = inject(MarkerIcons);
  private readonly searchedPlace = inject(SearchedPlace);
  private readonly positionService = inject(PositionService);
  private readonly mapPort = inject(MapPort);
  private readonly navigationLauncher = inject(NavigationLauncher);

  /** The newest of each location, and the row that told it. */
  private readonly known = new Map<number, { readonly row: LocationRow; readonly location: LocationModel }>();

  /** Carries each new position, and null when it is lost or refused. */
  readonly changedPosition = this.positionService.changedPosition;

  constructor() {
    super();
    this.events.subscribe('user:cleared', () => this.known.clear());
  }

  get currentPosition() {
    return this.positionService.currentPosition;
  }

  get donePositioning(): boolean {
    return this.positionService.donePositioning;
  }

  /** Where the device is; while nobody knows, the edition's centre. */
  get here(): Coordinates {
    const { lat: latitude, lng: longitude } = this.clientResource.getMapCenter();
    return this.currentPosition?.coords ?? { latitude, longitude };
  }

  /** Metres from the device; null while nobody knows where it or the point is. */
  getDistance(latitude?: number, longitude?: number): number | null {
    return metresBetween(this.currentPosition?.coords, { latitude, longitude });
  }

  getDistanceToSearched(point: Coordinates): number | null {
    return metresBetween(this.searchedPlace.current(), point);
  }

  getDistanceAsString(metres: number | null): string | null {
    if (!metres) return null;
    const rounded = Math.round(metres);
    return rounded > 999 ? `${Math.round(metres / 100) / 10} km` : `${rounded} m`;
  }

  startNavigation(destination: Coordinates): Promise<void> {
    return this.navigationLauncher.navigate(destination, this.currentPosition?.coords);
  }

  /** Where an address is; nothing without the map service. Fails when the service can't find it. */
  async getCoordinatesFromAddress(address: AddressFields): Promise<google.maps.LatLngLiteral | undefined> {
    if (!this.mapPort.maps) return undefined;
    const isBilled = this.clientResource.isPartnerApp() || !address.city;
    const parts = isBilled
      ? [address.billing_street, address.billing_houseNumber, address.billing_zip, address.billing_city]
      : [address.street, address.houseNumber, address.zip, address.city];
    const [found] = await this.mapPort.geocode({ address: parts.join(' ') }).catch(() => {
      throw new Error(text('Die Adresse konnte nicht verarbeitet werden.'));
    });
    if (!found) throw new Error('To many geocoder api request');
    const { location } = found.geometry;
    return { lat: location.lat(), lng: location.lng() };
  }

  /**
   * The locations of the cached response, then those of the fresh one; each knows when it was requested. What is cached
   * can lie around another point than the one that is given.
   */
  protected queryLocations<Body, T = LocationModel[], Point = Coordinates>(
    cacheKey: string,
    request: Observable<Body>,
    read: (body: Body, readLocations: Reader<LocationModel[]>, around?: Point) => T | Promise<T>,
    around?: Point,
  ): Observable<T> {
    const edition = this.clientResource.activeClient;
    if (!edition) return EMPTY;
    const key = `${edition.id}/${cacheKey}`;
    console.debug(`Loading locations with cache key ${key}`);
    return this.cache.query(
      key,
      'locations',
      defer(() => {
        const loadedAt = Date.now();
        return request.pipe(map((body) => ({ loadedAt, around, body })));
      }),
      ({ loadedAt, around, body }) =>
        read(
          body,
          readList((row: LocationRow) => this.toLocation(row, loadedAt)),
          around,
        ),
    );
  }

  /** A response can be older than the screen: a cached one, or one that another has overtaken. */
  private toLocation(row: LocationRow, loadedAt: number): LocationModel {
    const known = this.known.get(row.id);
    // What seems to come from the future was loaded before the device's clock was put right.
    const knownAt = known && known.location.loadedAt <= Date.now() ? known.location.loadedAt : 0;
    if (known && (loadedAt < knownAt || known.row === row)) {
      known.location.loadedAt = Math.max(knownAt, loadedAt);
      return known.location;
    }
    const location = new LocationModel(row, loadedAt, this);
    this.known.set(row.id, { row, location });
    return location;
  }
}
