import { Injectable } from '@angular/core';
import { RestResource } from '../rest/rest-resource';

/** A legal text; `text` is HTML. */
export interface LegalDocument {
  readonly text: string;
}

/** The edition's legal texts; before an edition is chosen, the network's. */
@Injectable({ providedIn: 'root' })
export class TermResource extends RestResource {
  getNonCachedImprint() {
    return this.call<LegalDocument>('getEmobilityImprint', { context: 'client', anonymous: true });
  }

  getNonCachedPrivacyPolicy() {
    return this.call<LegalDocument>('getActivePrivacyPolicy', { context: 'client', anonymous: true });
  }
}
