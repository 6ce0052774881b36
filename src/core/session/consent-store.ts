import { inject, Injectable } from '@angular/core';
import { ClientResource } from '../editions/client-resource';
import { localStore } from '../storage/local-store';

/** What the user has agreed to, for each edition on its own. Null: not asked yet. */
@Injectable({ providedIn: 'root' })
export class ConsentStore {
  private readonly clientResource = inject(ClientResource);

  hasRequiredConsent(clientId?: string): boolean | null {
    return this.read('consent_required', clientId);
  }

  hasGoogleConsent(): boolean | null {
    return this.read('consent_google');
  }

  private read(kind: string, clientId = this.clientResource.activeClient?.id): boolean | null {
    const stored = clientId && localStore.getItem(`${clientId}_${kind}`);
    return stored ? JSON.parse(stored) === true : null;
  }
}
