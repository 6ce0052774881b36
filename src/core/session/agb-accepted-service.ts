import { inject, Injectable } from '@angular/core';
import { newTermsFlag } from './new-terms-flag';
import { TermResource } from './term-resource';

/** Checks whether the signed-in user has accepted the terms in force, and remembers it while they have not. */
@Injectable({ providedIn: 'root' })
export class AgbAcceptedService {
  private readonly termResource = inject(TermResource);

  /** Fails when the request does: then nobody knows, and nothing changes. */
  async checkCurrentAgbAccepted(): Promise<boolean> {
    const isAccepted = await this.termResource.currentAgbAccepted();
    if (isAccepted) this.removeNewTermsToken();
    else newTermsFlag.set();
    return isAccepted;
  }

  removeNewTermsToken(): void {
    newTermsFlag.remove();
  }

  isNewTermsTokenSet(): boolean {
    return newTermsFlag.isSet();
  }
}
