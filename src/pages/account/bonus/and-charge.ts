/*
 * Loads the link status and the address of the linking page on every visit, and opens that page at
 * once if the account isn't linked yet. `connect` then waits for the browser window to close and
 * asks for the status again. In the installed app the page is left as soon as the window opens, so
 * the rest of `connect` runs without it, and the result is told in a message instead of on the
 * page.
 */
import { DecimalPipe } from '@angular/common';
import { Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { LoadState } from '@components/loading/load-state';
import { NoteAlertComponent } from '@components/note-alert';
import { PageHeader } from '@components/page-header';
import { ClientResource } from '@core/editions/client-resource';
import { Loader } from '@core/loading/loader';
import { NavService } from '@core/navigation/nav-service';
import { pageIsShown } from '@core/navigation/page-visits';
import { UserPlace } from '@core/navigation/user-place';
import { action } from '@core/overlays/action';
import { Utilities } from '@core/overlays/utilities';
import { OutsideBrowser, windowBlocked } from '@core/platform/outside-browser';
import { PlatformService } from '@core/platform/platform-service';
import { isSignedOut } from '@core/rest/request-error';
import { text, TranslatePipe } from '@core/texts/translator';
import { AndChargeLinkProcessState, NoteType } from '@models/screen-enums';
import { AndChargeResource } from './and-charge-resource';

const callFailure = text('Beim Aufruf der Funktion ist ein Fehler aufgetreten');

/** Links the account with the bonus programme, and shows the kilometres that have been collected there. */
@Component({
  selector: 'and-charge',
  imports: [
    DecimalPipe,
    IonButton,
    IonContent,
    IonFooter,
    LoadState,
    NoteAlertComponent,
    PageHeader,
    TranslatePipe,
  ],
  templateUrl: './and-charge.html',
  styleUrl: './and-charge.css',
})
export default class AndChargeComponent {
  private readonly browser = inject(OutsideBrowser);
  private readonly clientResource = inject(ClientResource);
  private readonly isDevice = inject(PlatformService).isDevice;
  private readonly isShown = pageIsShown();
  private readonly isThere = inject(UserPlace).watch();
  private readonly nav = inject(NavService);
  private readonly resource = inject(AndChargeResource);
  private readonly utilities = inject(Utilities);

  protected readonly State = AndChargeLinkProcessState;
  protected readonly NoteType = NoteType;
  protected readonly windowBlocked = windowBlocked;

  protected readonly linkProcessState = signal<AndChargeLinkProcessState>(this.State.UNKNOWN);
  protected readonly status = new Loader(() => this.load(), { onEveryVisit: true });
  /**
   * Filled by `load`; `connect` relies on it, so it must not run before a load has succeeded.
   */
  private connectUrl = '';

  protected readonly refreshConnectStatus = action({
    mayRepeat: true,
    send: () => this.resource.getAndChargeStatus(),
    // The page shows it itself, but the installed app has left the page before.
    success: ({ isLinked }) =>
      isLinked && !this.isShown()
        ? text('Dein APP-Account ist vollständig mit &Charge verknüpft.')
        : undefined,
    apply: (status) => {
      // Puts the fresh status straight into the loader. Running `load` again would reopen the
      // linking page whenever the user closed it without linking.
      this.status.value.set(status);
      this.linkProcessState.set(this.State.UNKNOWN);
    },
    failure: () => this.giveUp(callFailure).then(() => false as const),
  });

  protected async connect(): Promise<void> {
    const visit = await this.browser.visit(this.connectUrl);
    this.linkProcessState.set(visit ? this.State.PENDING : this.State.FAILURE);
    if (!visit) return;
    if (this.isDevice) await this.leave();
    await visit.closed;
    // In a browser the answer matters just while the page is shown; on a device the page has been
    // left on purpose, so the check would wrongly skip the refresh.
    if (this.isDevice || this.isShown()) await this.refreshConnectStatus();
  }

  private async load() {
    // An edition without the programme has no use for this page: the user is sent to the charging
    // list and the loader gets no status.
    if (!this.clientResource.getAndChargeStatus()) {
      await this.nav.main.setRoot('charging-list-overview');
      return void this.utilities.displayOutcome(callFailure);
    }
    try {
      const [status, url] = await Promise.all([
        this.resource.getAndChargeStatus(),
        this.resource.connectEmobilityChargeAndUser(),
      ]);
      this.connectUrl = url;
      // Not awaited, because `connect` ends only after the window has closed, and the loader would
      // show no status until then.
      if (!status.isLinked && this.isShown()) void this.connect();
      return status;
    } catch (error) {
      // Being signed out gets no message here and doesn't close the page. The error is thrown on
      // in either case, so that the loader knows the load failed.
      if (!isSignedOut(error)) await this.giveUp(text('Beim Verknüpfen mit &charge trat ein Fehler auf.'));
      throw error;
    }
  }

  private async giveUp(message: string): Promise<void> {
    // `leave` changes the page right afterwards, which would otherwise take the message away with
    // it.
    this.utilities.displayOutcome(message, { dismissOnPageChange: false });
    await this.leave();
  }

  private async leave(): Promise<void> {
    // The user may have moved on during the requests; popping regardless could close a different
    // page.
    if (this.isThere()) await this.nav.pop();
  }
}
