import { inject, Injectable } from '@angular/core';
import { newTermsFlag } from './new-terms-flag';
import { UserResource } from './user-resource';

/** Asks whether the signed-in user has accepted the terms in force, and remembers it while they have not. */
@Injectable({ providedIn: 'root' })
export class AgbAcceptedService {
  private readonly userResource = inject(UserResource);

  /** Fails when the server could not be asked: then nobody knows, and nothing changes. */
  async checkCurrentAgbAccepted(): Promise<boolean> {
    const { success } = await this.userResource.currentAgbAccepted();
    if (success) this.removeNewTermsToken();
    else newTermsFlag.set();
    return !!success;
  }

  removeNewTermsToken(): void {
    newTermsFlag.remove();
  }

  isNewTermsTokenSet(): boolean {
    return newTermsFlag.isSet();
  }
}
