import type { EvseModel } from './evse';
import type { LocationModel } from './location';
import type { ConnectorRow } from './station-rows';

/** Degrees */
export interface Coordinates {
  readonly latitude: number;
  readonly longitude: number;
}

/** The user's filter as stations see it. `connectorFilter` is the same object until the filter changes. */
export interface StationFilter {
  readonly connectorFilter: { shows(connector: Omit<ConnectorRow, 'status'>): boolean };
}

export interface Favorites {
  isFavorite(evseId: string): boolean;
  addToFavorites(evse: EvseModel): Promise<void>;
  removeFromFavorites(evse: EvseModel): Promise<void>;
}

/** What a location reads at each access instead of keeping a copy. */
export interface StationContext {
  readonly filterService: StationFilter;
  readonly evseResource: Favorites;
  readonly markerIcons: { getLocationIcon(location: LocationModel, asPin: boolean): string };
  getDistance(latitude: number, longitude: number): number | null;
  getDistanceAsString(metres: number | null): string | null;
  getDistanceToSearched(point: Coordinates): number | null;
  startNavigation(destination: Coordinates): Promise<void>;
}
