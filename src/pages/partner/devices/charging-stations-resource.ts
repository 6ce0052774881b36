/*
 * Reads manufacturers and models of charging stations for a contract and registers a new station
 * by its model. StationCatalogue offers the two lists as select options and sends what was chosen
 * through the last method.
 */
import { Injectable } from '@angular/core';
import { readRecords, required } from '@core/rest/envelope';
import { RestResource } from '@core/rest/rest-resource';
import type { StationManufacturer, StationModel } from '@models/partner-records';

/**
 * `stationModelUuid` may be null because the select it comes from starts without a value.
 */
interface NewStation {
  readonly locationId: number | string;
  readonly productId: string;
  readonly stationModelUuid: string | null;
  readonly chargeBoxIdentity: string;
}

/**
 * Shared by both reads: each asks once, for at most 100 records from the start.
 */
const catalogue = { limit: 100, offset: 0 };

/** The catalogue of charging stations. */
@Injectable({ providedIn: 'root' })
export class ChargingStationsResource extends RestResource {
  getEmobilityChargingStacionsManufactors() {
    return this.request('getEmobilityStationManufacturers', {
      context: 'contract',
      query: catalogue,
      read: readRecords(({ brandName }: StationManufacturer) => ({
        brandName: required(brandName, 'its name'),
      })),
    });
  }

  /**
   * The brand may be missing, since it only serves to match a model to the chosen manufacturer. Id
   * and name become an option's value and label, so they are required.
   */
  getEmobilityStationModels() {
    return this.request('getEmobilityStationModels', {
      context: 'contract',
      query: catalogue,
      read: readRecords(({ brandName, uuid, modelName }: StationModel) => ({
        brandName,
        uuid: required(uuid, 'its id'),
        modelName: required(modelName, 'its name'),
      })),
    });
  }

  addChargingStation(station: NewStation) {
    return this.call('addEmobilityStation', { context: 'contract', form: { ...station } });
  }
}
