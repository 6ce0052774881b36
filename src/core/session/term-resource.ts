import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import type { Envelope } from '../rest/envelope';
import { type CacheGroup, ResponseCache } from '../rest/response-cache';
import { RestResource } from '../rest/rest-resource';

/** A legal text; `text` is HTML. */
export interface LegalDocument {
  readonly text: string;
}

/** The edition's legal texts; before an edition is chosen, the network's. */
@Injectable({ providedIn: 'root' })
export class TermResource extends RestResource {
  private readonly cache = inject(ResponseCache);

  getActivePrivacyPolicy(): Observable<Envelope<LegalDocument>> {
    return this.request('getActivePrivacyPolicy', { context: 'client' });
  }

  queryCachedActivePrivacyPolicy(): Observable<LegalDocument> {
    return this.cached('getActivePrivacyPolicy', 'privacy');
  }

  queryActiveAgb(): Observable<LegalDocument> {
    return this.request<LegalDocument>('getActiveAgb', { context: 'client' }).pipe(map(({ data }) => data!));
  }

  queryCachedImprint(): Observable<LegalDocument> {
    return this.cached('getEmobilityImprint', 'terms');
  }

  /** A former version; the list's first entry is the document. */
  getAgb(version: number) {
    return this.call<readonly LegalDocument[]>('getAgb', { context: 'client', query: { version } });
  }

  getPrivacyPolicy(version: number) {
    return this.call<readonly LegalDocument[]>('getPrivacyPolicy', { context: 'client', query: { version } });
  }

  /** Versions that the signed-in user has accepted, the last one last. */
  getAgbAccepted() {
    return this.call<readonly (number | string)[]>('agbAccepted', { form: {} });
  }

  getPolicyAccepted() {
    return this.call<readonly (number | string)[]>('privacyPolicyAccepted', { form: {} });
  }

  getNonCachedImprint() {
    return this.call<LegalDocument>('getEmobilityImprint', { context: 'client', anonymous: true });
  }

  getNonCachedPrivacyPolicy() {
    return this.call<LegalDocument>('getActivePrivacyPolicy', { context: 'client', anonymous: true });
  }

  /** Every edition has documents of its own, and its key keeps them apart. */
  private cached(operation: string, group: CacheGroup): Observable<LegalDocument> {
    return this.cache
      .query(
        `${this.getApiKey()}/${operation}`,
        group,
        this.request<LegalDocument>(operation, { context: 'client' }),
      )
      .pipe(map(({ data }) => data!));
  }
}
