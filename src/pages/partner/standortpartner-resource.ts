/*
 * Sends a site partner's requests about locations, devices, controllers and stickers. Changes go
 * through `post`, which fills in the contract context and an empty form, apart from
 * `startEmobilityTransaction`; locations and controllers are read as observables. `getChargePoint`
 * has no request of its own but searches the location tree. The service also holds one charging
 * point between calls: `setCurrentEvseData` has to come before `confirmEmobilitySticker`, which
 * takes the uid from it.
 */
import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { type Entry, type Envelope, isRecord, readRecord, readRecords, required } from '@core/rest/envelope';
import { RequestError } from '@core/rest/request-error';
import { type Operation, RestResource } from '@core/rest/rest-resource';
import { EvseResource } from '@core/stations/evse-resource';
import { FilterService } from '@core/stations/filter-service';
import { text } from '@core/texts/translator';
import { EvseModel } from '@models/evse';
import { type Controller, evsesOf, type LocationTree, toLocationTree } from '@models/location-tree';
import type { LocationRequest } from '@models/partner-records';
import type { EvseRow } from '@models/station-rows';

/** The value of a device's form as it is sent. */
type Assets = Readonly<Record<string, unknown>>;

/** What a registration has made: a controller, a station, or both and paired. */
export interface CreatedAssets {
  readonly controllerId?: string;
  readonly stationId?: string;
}

export interface SavedLocation {
  readonly id: number;
  readonly operatorId?: string;
}

type ChargePointChange = Readonly<
  Record<'chargePointId' | 'inRoaming' | 'adHocType' | 'parkingSpaceNumbers' | 'position', string>
>;

/** A site partner's own locations and the devices that stand there. */
@Injectable({ providedIn: 'root' })
export class StandortpartnerResource extends RestResource {
  private readonly filterService = inject(FilterService);
  private readonly evseResource = inject(EvseResource);

  /** The charging point that is getting its sticker. */
  private currentEvseData: EvseModel | undefined;

  addEmobilityLocation(location: LocationRequest): Promise<SavedLocation> {
    return this.post('addEmobilityLocation', {
      form: location,
      read: readRecord(({ id, operatorId }: SavedLocation) => ({ id: required(id, 'its id'), operatorId })),
    });
  }

  /** The response need not name the location again. */
  changeEmobilityLocationDataById(location: LocationRequest, locationId: number | string) {
    return this.post('changeEmobilityLocationDataById', {
      query: { locationId },
      form: location,
      // Data that is no record yields an empty object, so a caller has to reckon with a missing
      // id.
      read: ({ data }): Partial<SavedLocation> => (isRecord(data) ? data : {}),
    });
  }

  /** Registers a new device, or books a product for a station that is retrofitted. An employee's is a home charger. */
  addEmobilityAssets(assets: Assets, isNew: boolean, uuidEmployee?: string) {
    // Spread last, the employee's settings win over the same keys in `assets`. Without an employee
    // `false` is spread, which adds nothing.
    const form = {
      ...assets,
      ...(uuidEmployee !== undefined && { remoteStopEnabled: false, homeCharger: true, uuidEmployee }),
    };
    return isNew
      ? this.post('addEmobilityAssets', { form, version: 2, read: readCreatedAssets })
      : this.post('activateProduct', { form, read: readCreatedAssets });
  }

  changeEmobilityControllerByStationId(stationId: string, controllerId: string) {
    return this.post('changeEmobilityControllerByStationId', { form: { stationId, controllerId } });
  }

  getEmobilityLocationTree(locationId: number): Observable<LocationTree> {
    // The request carries a form although it just reads, hence `isChange: false`. Rows become
    // models with the tree's own id as `locationId`, set after the spread so that it wins.
    return this.request('getEmobilityLocationTree', {
      context: 'contract',
      form: { locationId },
      isChange: false,
      read: readRecord(({ data }: Entry<LocationTree<EvseRow>>) =>
        toLocationTree(
          data,
          (evse) => new EvseModel({ ...evse, locationId: data.id }, this.filterService, this.evseResource),
        ),
      ),
    });
  }

  /** One charging point of a location. */
  getChargePoint(locationId: number, uid: string): Observable<EvseModel> {
    return this.getEmobilityLocationTree(locationId).pipe(
      map((tree) => {
        const found = evsesOf(tree).find((evse) => evse.uid === uid);
        // Thrown inside `map`, this reaches the subscriber as an error of the observable, so a
        // caller gets a model or a failure, not undefined.
        if (!found) throw new RequestError('unreadable', 200);
        return found;
      }),
    );
  }

  getEmobilityControllers(locationId: number | string): Observable<Controller[]> {
    // Asks for the first 100 controllers in one go, without further paging. A nameless one gets an
    // empty name, whereas the id is required.
    return this.request('getEmobilityControllers', {
      context: 'contract',
      query: { locationId, offset: 0, limit: 100 },
      read: readRecords(({ id, name }: Controller) => ({
        id: String(required(id, 'its id')),
        name: name ?? '',
      })),
    });
  }

  setRestartControllerAction(controllerId: string) {
    return this.post('rebootEmobilityController', { query: { controllerId } });
  }

  /** Unlike a driver's start, this one is not followed: the car is somebody else's. */
  startEmobilityTransaction(authenticatorId: string, chargePointEvse: string) {
    // Goes to `call` directly, so the contract context that `post` adds is not set here.
    return this.call('startEmobilityTransaction', { form: { authenticatorId, chargePointEvse } });
  }

  changeChargePoint(chargePoint: ChargePointChange) {
    return this.post('changeChargePoint', { form: chargePoint });
  }

  /** Makes the charging point blink. */
  registerEmobilitySticker(uid: string) {
    return this.post('registerEmobilitySticker', { query: { uid }, isChange: false });
  }

  async confirmEmobilitySticker(shortId: string): Promise<Envelope> {
    // Needs the held uid and a short id. If either is missing, no request goes out and the promise
    // rejects with a message for the user. The query key is `uId` here but `uid` in
    // `registerEmobilitySticker`.
    const uId = this.currentEvseData?.uid;
    if (uId && shortId) return this.post('confirmEmobilitySticker', { query: { uId, shortId } });
    const messageLocalized = text('Es ist ein Fehler aufgetreten. Versuchen Sie es später erneut.');
    throw new RequestError('refused', 0, { messageLocalized });
  }

  /**
   * The service is provided in root, so the sticker steps can read the point without inputs. It
   * stays until the next call replaces it.
   */
  setCurrentEvseData(evse: EvseModel): void {
    this.currentEvseData = evse;
  }

  getCurrentEvseData(): EvseModel | undefined {
    return this.currentEvseData;
  }

  /**
   * The defaults come before the spread, so an operation can replace them; its own `form` takes
   * the place of the empty one as a whole, without merging.
   */
  private post<T = Envelope>(name: string, operation: Operation<T>): Promise<T> {
    return this.call(name, { context: 'contract', form: {}, ...operation });
  }
}

/**
 * Data, controller and station may be null or absent. A controller with id 12 and a null station
 * give controllerId '12' and stationId undefined; an id of 0 also counts as none.
 */
function readCreatedAssets({ data }: Envelope): CreatedAssets {
  const { controller, station } = (data ?? {}) as Record<string, { readonly id?: string | number } | null>;
  const toId = (id?: string | number) => (id ? String(id) : undefined);
  return { controllerId: toId(controller?.id), stationId: toId(station?.id) };
}
