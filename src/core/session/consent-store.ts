import { inject, Injectable } from '@angular/core';
import { ClientResource } from '../editions/client-resource';
import { localStore } from '../storage/local-store';

export interface Consents {
  readonly required: boolean;
  readonly google: boolean;
  readonly privacyPolicyRead: boolean;
  /** Left out where it was not asked; an earlier choice then stays. */
  readonly extended_sentry?: boolean;
}

/** What the user has agreed to, for each edition on its own. Null: not asked yet. */
@Injectable({ providedIn: 'root' })
export class ConsentStore {
  private readonly clientResource = inject(ClientResource);

  hasRequiredConsent(): boolean | null {
    return this.read('consent_required');
  }

  hasGoogleConsent(): boolean | null {
    return this.read('consent_google');
  }

  /** Whether crashes may be reported. */
  hasSentryConsent(): boolean | null {
    return this.read('consent_extended_sentry');
  }

  /** Whether nothing is left to ask; an edition that reports crashes asks for that, too. */
  hasAllConsentsSets(): boolean {
    const asksForSentry = this.clientResource.activeClient?.sentry?.sentryIsActive;
    return this.hasRequiredConsent() === true && !(asksForSentry && this.hasSentryConsent() === null);
  }

  /** Whether the user has to be asked before anything else. */
  mustAsk(): boolean {
    const { activeClient } = this.clientResource;
    return !!activeClient && this.clientResource.getDataPrivacyEnabledStatus() && !this.hasAllConsentsSets();
  }

  setConsent({ required, google, privacyPolicyRead, extended_sentry }: Consents): void {
    this.write('consent_required', required);
    this.setGoogleConsent(google);
    this.write('privacy_policy_read', privacyPolicyRead);
    if (extended_sentry !== undefined) this.setSentryConsent(extended_sentry);
  }

  setGoogleConsent(value: boolean): void {
    this.write('consent_google', value);
  }

  setSentryConsent(value: boolean): void {
    this.write('consent_extended_sentry', value);
  }

  private read(kind: string): boolean | null {
    const clientId = this.clientResource.activeClient?.id;
    const stored = clientId && localStore.getItem(`${clientId}_${kind}`);
    return stored === 'true' || stored === 'false' ? stored === 'true' : null;
  }

  private write(kind: string, value: boolean): void {
    const clientId = this.clientResource.activeClient?.id;
    if (clientId) localStore.setItem(`${clientId}_${kind}`, JSON.stringify(value));
  }
}
