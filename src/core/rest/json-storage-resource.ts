import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { EMPTY, type Observable } from 'rxjs';
import { ClientResource } from '../editions/client-resource';
import { responseWithin } from './rest-resource';

interface JsonFile<T> {
  readonly data: T;
}

/** Reads the files that an edition publishes beside the REST API; nobody signs in for them. */
@Injectable({ providedIn: 'root' })
export class JsonStorageResource {
  private readonly http = inject(HttpClient);
  private readonly clientResource = inject(ClientResource);

  /** Tariffs that differ for the customers of some providers. */
  getEmobilityTariffZonesInformation() {
    return this.read<readonly { readonly name: string; readonly description: string }[]>(
      'tariffs-information',
    );
  }

  getEmobilityRoamingPartner() {
    return this.read<readonly { readonly name: string }[]>('roaming-partner');
  }

  getKeyValue() {
    return this.read<{
      readonly accessKeyImportManualUrl?: string;
      readonly tariffChangeInformation?: string;
    }>('key-value');
  }

  /** Brings nothing in an edition that publishes no files. */
  private read<T>(name: string): Observable<JsonFile<T>> {
    if (!this.clientResource.getJsonStorageUrl()) return EMPTY;
    const folder = `${this.clientResource.getJsonStorageUrl()}/${this.clientResource.getClientId()}`;
    return this.http.get<JsonFile<T>>(`${folder}/${name}.json`, { timeout: responseWithin });
  }
}
