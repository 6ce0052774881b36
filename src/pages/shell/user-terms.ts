import { ChangeDetectionStrategy, Component, computed, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { defer, from, type Observable, of, switchMap } from 'rxjs';
import { PageHeader } from '../../components/page-header';
import { NavService } from '../../core/navigation/nav-service';
import { Overlays } from '../../core/overlays/overlays';
import { Utilities } from '../../core/overlays/utilities';
import { AgbAcceptedService } from '../../core/session/agb-accepted-service';
import { type LegalDocument, TermResource } from '../../core/session/term-resource';
import { UserResource } from '../../core/session/user-resource';
import { text, TranslatePipe } from '../../core/texts/translator';
import { LegalText } from './legal-text';

const agb = 'AGB';

/** Shows the terms or the privacy policy; in accept mode the user must decide on the terms in force. */
@Component({
  selector: 'user-terms',
  imports: [IonButton, IonContent, IonFooter, LegalText, PageHeader, TranslatePipe],
  templateUrl: './user-terms.html',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class UserTermsComponent {
  /** "AGB", "PrivacyPolicyAccepted" for the version that the user knows, or anything for the policy in force. */
  readonly type = input('PrivacyPolicy');
  readonly showDismiss = input(false);
  readonly displayAcceptButtons = input(false);

  private readonly termResource = inject(TermResource);
  private readonly userResource = inject(UserResource);
  private readonly agbAccepted = inject(AgbAcceptedService);
  private readonly nav = inject(NavService);
  private readonly overlays = inject(Overlays);
  private readonly utilities = inject(Utilities);

  protected readonly document = defer(() => this.chooseDocument());
  protected readonly failure = computed(() =>
    this.type() === agb
      ? text('Leider ist ein Fehler beim Laden der AGB aufgetreten.')
      : text('Leider ist ein Fehler beim Laden der Datenschutzerklärung aufgetreten.'),
  );

  private chooseDocument(): Observable<LegalDocument> {
    const current =
      this.type() === agb
        ? this.termResource.queryActiveAgb()
        : this.termResource.queryCachedActivePrivacyPolicy();
    const hasAccepted = [agb, 'PrivacyPolicyAccepted'].includes(this.type());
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
    const version = parseInt(String(accepted.data?.at(-1)), 10);
    if (!version) return undefined;
    const { data } = isAgb
      ? await this.termResource.getAgb(version)
      : await this.termResource.getPrivacyPolicy(version);
    return data?.[0];
  }

  protected async acceptTerms(): Promise<void> {
    try {
      const { success, messageLocalized } = await this.overlays.whileLoading(() =>
        this.type() === agb ? this.userResource.acceptCurrentAgb() : this.userResource.acceptCurrentPolicy(),
      );
      if (success === false) {
        this.utilities.displayToast(messageLocalized);
        return;
      }
    } catch {
      // The page stays, so that the user can try again or refuse.
      return;
    }
    this.agbAccepted.removeNewTermsToken();
    await this.nav.close(true);
  }

  protected async rejectTerms(): Promise<void> {
    await this.nav.close(false);
    this.userResource.logout();
  }
}
