import { Injectable } from '@angular/core';
import { type Envelope, readList, readRecord, readYesOrNo, required } from '../rest/envelope';
import { RestResource } from '../rest/rest-resource';

/** A legal text; `text` is HTML. */
export interface LegalDocument {
  readonly text: string;
}

const toDocument = ({ text }: Partial<LegalDocument>): LegalDocument => ({
  text: required(text, 'its text'),
});

const document = { context: 'client', read: readRecord(toDocument) } as const;
const versions = {
  form: {},
  isChange: false,
  read: readList((version: unknown) => {
    const number = parseInt(String(version), 10);
    return required(isNaN(number) ? null : number, 'a version');
  }),
} as const;

/** A version comes as a list whose first entry is the document. */
const readVersion = (envelope: Envelope) => required(readList(toDocument)(envelope).at(0), 'the document');

/** The edition's legal texts, and which of them the user has accepted. Before an edition is chosen, the network's. */
@Injectable({ providedIn: 'root' })
export class TermResource extends RestResource {
  /** Whether the edition has one. */
  getActivePrivacyPolicy() {
    return this.request('getActivePrivacyPolicy', {
      context: 'client',
      ordinaryRefusals: ['no_privacy_policy_set'],
      read: ({ errorCode }) => !errorCode,
    });
  }

  queryCachedActivePrivacyPolicy() {
    return this.cached('privacy', 'getActivePrivacyPolicy', document);
  }

  queryActiveAgb() {
    return this.kept('getActiveAgb', document);
  }

  queryCachedImprint() {
    return this.cached('terms', 'getEmobilityImprint', document);
  }

  getAgb(version: number) {
    return this.call('getAgb', { context: 'client', query: { version }, read: readVersion });
  }

  getPrivacyPolicy(version: number) {
    return this.call('getPrivacyPolicy', {
      context: 'client',
      query: { version },
      read: readVersion,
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
    return this.call('currentAgbAccepted', {
      form: {},
      isChange: false,
      ordinaryRefusals: 'all',
      read: readYesOrNo,
    });
  }

  acceptCurrentAgb() {
    return this.call('acceptCurrentAgb', { form: {}, isChange: false });
  }

  acceptCurrentPolicy() {
    return this.call('acceptCurrentPrivacyPolicy', { form: {}, isChange: false });
  }
}
