import { inject, Injectable } from '@angular/core';
import { RequestError } from '../rest/request-error';
import { newTermsFlag } from './new-terms-flag';
import { SameUser } from './same-user';
import { TermResource } from './term-resource';

/** Checks whether the signed-in user has accepted the terms in force, and remembers it while they have not. */
@Injectable({ providedIn: 'root' })
export class AgbAcceptedService {
  private readonly termResource = inject(TermResource);
  private readonly sameUser = inject(SameUser);

  /** Fails when the request does: then nobody knows, and nothing changes. */
  async checkCurrentAgbAccepted(): Promise<boolean> {
    const isSameUser = this.sameUser.watch();
    const isAccepted = await this.termResource.currentAgbAccepted();
    if (!isSameUser()) throw new RequestError('signedOut', 200);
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
