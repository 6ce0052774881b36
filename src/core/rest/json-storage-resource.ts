import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { catchError, EMPTY, filter, map, type Observable } from 'rxjs';
import { ClientResource } from '../editions/client-resource';
import { responseWithin } from './rest-resource';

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

  /** Brings nothing where the edition publishes no such file, or while it can't be read: pages do without. */
  private read<T>(name: string): Observable<T> {
    if (!this.clientResource.getJsonStorageUrl()) return EMPTY;
    const folder = `${this.clientResource.getJsonStorageUrl()}/${this.clientResource.getClientId()}`;
    return this.http.get<{ readonly data: T }>(`${folder}/${name}.json`, { timeout: responseWithin }).pipe(
      map(({ data }) => data),
      filter((data) => !!data),
      catchError(() => EMPTY),
    );
  }
}
