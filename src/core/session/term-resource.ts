import { Injectable } from '@angular/core';
import { readList, readRecord, readYesOrNo, required } from '../rest/envelope';
import { RestResource } from '../rest/rest-resource';

/** A legal text; `text` is HTML. */
export interface LegalDocument {
  readonly text: string;
}

const toDocument = ({ text }: Partial<LegalDocument>): LegalDocument => ({
  text: required(text, 'its text'),
});

const document = { context: 'client', read: readRecord(toDocument) } as const;
const versions = { form: {}, read: readList((version: number | string) => parseInt(String(version), 10)) };

/** The edition's legal texts, and which of them the user has accepted. Before an edition is chosen, the network's. */
@Injectable({ providedIn: 'root' })
export class TermResource extends RestResource {
  /** Null for an edition that has none. */
  getActivePrivacyPolicy() {
    return this.request('getActivePrivacyPolicy', {
      context: 'client',
      ordinaryRefusals: ['no_privacy_policy_set'],
      read: (envelope) => (envelope.errorCode ? null : document.read(envelope)),
    });
  }

  queryCachedActivePrivacyPolicy() {
    return this.cached('privacy', 'getActivePrivacyPolicy', document);
  }

  queryActiveAgb() {
    return this.request('getActiveAgb', document);
  }

  queryCachedImprint() {
    return this.cached('terms', 'getEmobilityImprint', document);
  }

  /** A former version; the list's first entry is the document. */
  getAgb(version: number) {
    return this.call('getAgb', { context: 'client', query: { version }, read: readList(toDocument) });
  }

  getPrivacyPolicy(version: number) {
    return this.call('getPrivacyPolicy', {
      context: 'client',
      query: { version },
      read: readList(toDocument),
    });
  }

  /** Versions that the signed-in user has accepted, the last one last. */
  getAgbAccepted() {
    return this.call('agbAccepted', versions);
  }

  getPolicyAccepted() {
    return this.call('privacyPolicyAccepted', versions);
  }

  getNonCachedImprint() {
    return this.call('getEmobilityImprint', { ...document, anonymous: true });
  }

  getNonCachedPrivacyPolicy() {
    return this.call('getActivePrivacyPolicy', { ...document, anonymous: true });
  }

  /** Whether the terms in force have been accepted. */
  currentAgbAccepted() {
    return this.call('currentAgbAccepted', { form: {}, ordinaryRefusals: 'all', read: readYesOrNo });
  }

  acceptCurrentAgb() {
    return this.call('acceptCurrentAgb', { form: {} });
  }

  acceptCurrentPolicy() {
    return this.call('acceptCurrentPrivacyPolicy', { form: {} });
  }
}
