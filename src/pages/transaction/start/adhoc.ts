/*
 * Leads from a typed id, a scanned code or a tag to the page of a charging point. Typed ids go
 * straight to openEvse, while scans pass through getEvseIdByUrl, which looks for an id in the text
 * itself first. Without one, the text is treated as a web address: either openLink follows it and
 * searches the target for an id, or openUrl offers to open it outside the app. Text that is
 * neither ends in the message that the code could not be read.
 */
import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { EvseInputComponent } from '@components/evse-input';
import { PageHeader } from '@components/page-header';
import { ClientResource } from '@core/editions/client-resource';
import { NavService } from '@core/navigation/nav-service';
import { pageIsShown } from '@core/navigation/page-visits';
import { action } from '@core/overlays/action';
import { Overlays } from '@core/overlays/overlays';
import { Utilities } from '@core/overlays/utilities';
import { followLink } from '@core/platform/link-follower';
import { OutsideBrowser } from '@core/platform/outside-browser';
import { EvseResource } from '@core/stations/evse-resource';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text } from '@core/texts/translator';
import { noSuchEvse } from './chosen-evse';
import { findEvseId, hasShortLink, toWebUrl } from './scanned-text';

/**
 * Shared by the cases in which a scan leads nowhere: no address in it, a link that can't be
 * followed, and a target without an id.
 */
const unreadable = text(
  'Leider konnte der QR-Code nicht gelesen werden. Versuchen sie es erneut, oder geben Sie die EVSE-ID manuell ein.',
);

/** The way to a charging point without the map: its id, the code on its sticker or its tag. */
@Component({
  selector: 'adhoc-component',
  imports: [EvseInputComponent, IonContent, PageHeader],
  template: `
    <page-header heading="Ladepunkt direkt wählen" />
    <ion-content>
      <evse-input
        class="page-form"
        buttonText="Ladepunkt auswählen"
        description="Geben Sie eine EVSE-ID ein, um einen Ladepunkt direkt auszuwählen:"
        (onManualInput)="openEvse($event)"
        (onQrScan)="getEvseIdByUrl($event)"
        (onNfcScan)="getEvseIdByUrl($event)"
      />
    </ion-content>
  `,
})
export default class AdhocComponent {
  private readonly clientResource = inject(ClientResource);
  private readonly evseResource = inject(EvseResource);
  private readonly browser = inject(OutsideBrowser);
  private readonly nav = inject(NavService);
  private readonly overlays = inject(Overlays);
  private readonly utilities = inject(Utilities);
  private readonly clientText = inject(ClientTextPipe);

  /**
   * Asked at the start of each scan, because the scanner can still report while another page lies
   * on top.
   */
  private readonly isShown = pageIsShown();

  protected readonly openEvse = action({
    mayRepeat: true,
    send: (evseId: string) => this.evseResource.queryCachedEvse(evseId),
    // An unknown id is an answer and not a failure: it gets its own message, and the failure text
    // is left to requests that go wrong.
    done: (evse) =>
      evse
        ? this.nav.push('evse-transaction-overview', { evse, evseId: evse.id })
        : this.utilities.displayOutcome(noSuchEvse),
    failure: text('Leider gab es einen Fehler beim Laden des Ladepunktes.'),
  });

  private readonly openLink = action({
    mayRepeat: true,
    send: (url: string) => followLink(url),
    done: (target) => {
      const evseId = findEvseId(target);
      // Hands over to the other action, which reports its own failures, so an error while loading
      // the charging point does not appear as an unreadable code.
      if (evseId) return this.openEvse(evseId);
      console.debug('error no ID found in URL');
      return this.utilities.displayOutcome(unreadable);
    },
    failure: unreadable,
  });

  /** Finds out what a scanned text means. It is never logged: a code can hold a password. */
  protected async getEvseIdByUrl(scanned: string): Promise<void> {
    // A tag that stays at the phone is read again and again, also under the next page.
    if (!this.isShown()) return;
    // An id in the text settles the matter without any request to the address around it.
    const evseId = findEvseId(scanned);
    if (evseId) return this.openEvse(evseId);

    const { clientResource } = this;
    // Short links are followed even in an edition that forwards, since the id may only show in
    // their target. Other addresses are offered to the user there. In an edition that does not
    // forward, openLink gets them all.
    const forwards =
      clientResource.getAdhocForward() && !hasShortLink(scanned, clientResource.getShortLinkHosts());
    const url = toWebUrl(scanned, forwards ? 'http' : 'https');
    if (!url) return this.utilities.displayOutcome(unreadable);
    return forwards ? this.openUrl(url) : this.openLink(url);
  }

  /** Offers the page of the operator to whom the charging point belongs, unless the sticker is a stranger's. */
  private async openUrl(url: string): Promise<void> {
    const question = this.clientText.wordTranslated(
      text('Wollen Sie die App verlassen und zum Betreiber der Ladesäule weitergeleitet werden?'),
    );
    // The host is shown below the question so that the user sees where the link leads before
    // agreeing. Nothing is opened without that consent. new URL throws on a relative address, so
    // url has to be a complete one.
    await this.overlays.ask({
      title: this.clientText.wordTranslated(text('Weiterleitung')),
      message: `${question}\n\n${new URL(url).host}`,
      confirm: text('Weiterleiten'),
      onConfirm: () => void this.browser.open(url),
    });
  }
}
