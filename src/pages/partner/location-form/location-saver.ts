import { inject } from '@angular/core';
import { lastValueFrom } from 'rxjs';
import { inTurn } from '@core/rest/in-turn';
import { isRefusal } from '@core/rest/request-error';
import { LocationResource } from '@core/stations/location-resource';
import type { LocationRequest } from '@models/partner-records';
import { type SavedLocation, StandortpartnerResource } from '../standortpartner-resource';

const batch = 100;

/** Creates one location, however often the user has to try. Declared as a field of a component. */
export class LocationSaver {
  private readonly standortpartnerResource = inject(StandortpartnerResource);
  private readonly locationResource = inject(LocationResource);

  private saved: SavedLocation | undefined;
  /** The last request, unless it was refused: without a response it may have made the location all the same. */
  private sent: LocationRequest | undefined;

  save(request: LocationRequest): Promise<SavedLocation> {
    return inTurn('location', () => this.store(request));
  }

  private async store(request: LocationRequest): Promise<SavedLocation> {
    if (this.sent) this.saved ??= await this.findOwn(this.sent);
    if (!this.saved) return (this.saved = await this.add(request));
    if (JSON.stringify(request) !== JSON.stringify(this.sent)) {
      const { identifier, ...changes } = request;
      await this.standortpartnerResource.changeEmobilityLocationDataById(changes, this.saved.id);
      this.sent = request;
    }
    return this.saved;
  }

  private async add(request: LocationRequest): Promise<SavedLocation> {
    this.sent = request;
    try {
      return await this.standortpartnerResource.addEmobilityLocation(request);
    } catch (error) {
      if (isRefusal(error)) this.sent = undefined;
      throw error;
    }
  }

  private async findOwn(request: LocationRequest): Promise<SavedLocation | undefined> {
    // The server may round them; this is some ten metres.
    const isNear = (stored: number, sent: number | string) => Math.abs(stored - Number(sent)) < 0.0001;
    for (let offset = 0; ; offset += batch) {
      const own = await lastValueFrom(
        this.locationResource.queryCachedLocations(undefined, undefined, offset, batch),
      );
      const found = own.findLast(
        ({ name, coordinates }) =>
          name === String(request['name']).trim() &&
          isNear(coordinates.latitude, request.latitude) &&
          isNear(coordinates.longitude, request.longitude),
      );
      if (found || own.length < batch) return found;
    }
  }
}
