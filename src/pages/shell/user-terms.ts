/*
 * Shows the terms or the privacy policy, picked by type, and in accept mode takes the user's
 * decision. chooseDocument selects between the version in force and the one the user last
 * accepted, and the Loader fetches it. Accepting sends the consent, drops the token for new terms
 * and closes with true; rejecting logs the user out.
 */
import { Component, inject, input } from '@angular/core';
import { LoadState } from '@components/loading/load-state';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { from, type Observable, of, switchMap } from 'rxjs';
import { PageHeader } from '@components/page-header';
import { Loader } from '@core/loading/loader';
import { closeWith } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { AgbAcceptedService } from '@core/session/agb-accepted-service';
import { type LegalDocument, TermResource } from '@core/session/term-resource';
import { UserResource } from '@core/session/user-resource';
import { text, TranslatePipe } from '@core/texts/translator';

const agb = 'AGB';

/** Shows the terms or the privacy policy; in accept mode the user must decide on the terms in force. */
@Component({
  selector: 'user-terms',
  imports: [IonButton, IonContent, IonFooter, LoadState, PageHeader, TranslatePipe],
  templateUrl: './user-terms.html',
})
export default class UserTermsComponent {
  /** "AGB", "PrivacyPolicyAccepted" for the version that the user knows, or anything for the policy in force. */
  readonly type = input('PrivacyPolicy', { transform: (type?: string) => type || 'PrivacyPolicy' });
  readonly showDismiss = input(false);
  readonly displayAcceptButtons = input(false);

  private readonly termResource = inject(TermResource);
  private readonly userResource = inject(UserResource);
  private readonly agbAccepted = inject(AgbAcceptedService);

  /** With whether the terms were accepted. */
  readonly close = closeWith<boolean>();

  /**
   * The failure text is a function because type still has its default while the fields are set;
   * this way it is read only when the text is needed.
   */
  protected readonly document = new Loader(() => this.chooseDocument(), {
    failure: () =>
      this.type() === agb
        ? text('Leider ist ein Fehler beim Laden der AGB aufgetreten.')
        : text('Leider ist ein Fehler beim Laden der Datenschutzerklärung aufgetreten.'),
  });

  protected readonly acceptTerms = action({
    mayRepeat: true,
    // Any type but AGB counts as the policy, as it does when the document is chosen.
    send: () =>
      this.type() === agb ? this.termResource.acceptCurrentAgb() : this.termResource.acceptCurrentPolicy(),
    apply: () => {
      this.agbAccepted.removeNewTermsToken();
      return this.close(true);
    },
  });

  private chooseDocument(): Observable<LegalDocument> {
    const current =
      this.type() === agb
        ? this.termResource.queryActiveAgb()
        : this.termResource.queryCachedActivePrivacyPolicy();
    const hasAccepted = [agb, 'PrivacyPolicyAccepted'].includes(this.type());
    // A signed-in user with type PrivacyPolicyAccepted and no accept buttons goes on to the lookup
    // of the accepted version. The default PrivacyPolicy, a missing login or accept mode gets the
    // current document here.
    if (!this.userResource.isAuthenticated || this.displayAcceptButtons() || !hasAccepted) return current;
    // Whoever has accepted no version yet sees the one in force.
    return from(this.findAcceptedDocument()).pipe(
      switchMap((document) => (document ? of(document) : current)),
    );
  }

  private async findAcceptedDocument(): Promise<LegalDocument | undefined> {
    const isAgb = this.type() === agb;
    const accepted = isAgb
      ? await this.termResource.getAgbAccepted()
      : await this.termResource.getPolicyAccepted();
    // The last entry counts as the one the user knows: of versions listed as 2, 5 that is 5. An
    // empty list gives undefined, and chooseDocument falls back to the current document.
    const version = accepted.at(-1);
    if (version === undefined) return undefined;
    return isAgb ? this.termResource.getAgb(version) : this.termResource.getPrivacyPolicy(version);
  }

  /** The end of the login closes the modal, too. */
  protected rejectTerms(): void {
    this.userResource.logout();
  }
}
