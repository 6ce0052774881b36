import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { ShortLinkHosts } from '@generated/editions';
import { IonContent } from '@ionic/angular/ion-content';
import { lastValueFrom } from 'rxjs';
import { EvseInputComponent } from '../../../components/evse-input';
import { PageHeader } from '../../../components/page-header';
import { ClientResource } from '../../../core/editions/client-resource';
import { NavService } from '../../../core/navigation/nav-service';
import { Overlays } from '../../../core/overlays/overlays';
import { Utilities } from '../../../core/overlays/utilities';
import { followLink } from '../../../core/platform/link-follower';
import { OutsideBrowser } from '../../../core/platform/outside-browser';
import { EvseResource, WrongEvseId } from '../../../core/stations/evse-resource';
import { ClientTextPipe } from '../../../core/texts/client-text-pipe';
import { text, Translator } from '../../../core/texts/translator';
import { findEvseId, hasShortLink, toWebAddress } from './scanned-text';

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
        (onManualInput)="startAdHoc($event)"
        (onQrScan)="getEvseIdByUrl($event)"
        (onNfcScan)="getEvseIdByUrl($event)"
      />
    </ion-content>
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class AdhocComponent {
  private readonly clientResource = inject(ClientResource);
  private readonly evseResource = inject(EvseResource);
  private readonly browser = inject(OutsideBrowser);
  private readonly nav = inject(NavService);
  private readonly overlays = inject(Overlays);
  private readonly utilities = inject(Utilities);
  private readonly clientText = inject(ClientTextPipe);
  private readonly translator = inject(Translator);

  private isBusy = false;

  /** Finds out what a scanned text means. */
  protected getEvseIdByUrl(scanned: string): Promise<void> {
    return this.once(() => this.open(scanned));
  }

  protected startAdHoc(evseId: string): Promise<void> {
    return this.once(() => this.openEvse(evseId));
  }

  /** A finger trembles, and a tag that stays at the phone is read again and again, also under the next page. */
  private async once(work: () => Promise<void>): Promise<void> {
    if (this.isBusy || this.nav.current()?.page !== 'adhoc-component') return;
    this.isBusy = true;
    this.utilities.closeShown();
    try {
      await work();
    } finally {
      this.isBusy = false;
    }
  }

  private async openEvse(evseId: string): Promise<void> {
    try {
      const evse = await this.overlays.whileLoading(() =>
        lastValueFrom(this.evseResource.queryCachedEvse(evseId)),
      );
      await this.nav.push('evse-transaction-overview', { evse, evseId: evse.id });
    } catch (error) {
      this.utilities.displayToast(
        error instanceof WrongEvseId && error.isCertain
          ? text('Es konnte kein Ladepunkt mit dieser ID gefunden werden.')
          : text('Leider gab es einen Fehler beim Laden des Ladepunktes.'),
      );
    }
  }

  private async open(scanned: string): Promise<void> {
    const evseId = findEvseId(scanned);
    if (evseId) return this.openEvse(evseId);

    const forwards = this.clientResource.getAdhocForward() && !hasShortLink(scanned, ShortLinkHosts);
    const url = toWebAddress(scanned, forwards ? 'http' : 'https');
    if (url && forwards) return this.openUrl(url);
    const linkedId = url && findEvseId(await this.follow(url));
    if (linkedId) return this.openEvse(linkedId);
    this.utilities.displayToast(
      text(
        'Leider konnte der QR-Code nicht gelesen werden. Versuchen sie es erneut, oder geben Sie die EVSE-ID manuell ein.',
      ),
    );
  }

  /** Where the link leads; nowhere if it can't be reached. */
  private async follow(url: string): Promise<string> {
    try {
      return await this.overlays.whileLoading(() => followLink(url));
    } catch (error) {
      console.log('error no ID found in URL', error);
      return '';
    }
  }

  /** Offers the page of the operator to whom the charging point belongs. */
  private async openUrl(url: string): Promise<void> {
    const worded = (key: string) => this.clientText.transform(this.translator.translate(key));
    const agreed = await this.overlays.ask({
      title: worded(text('Weiterleitung')),
      message: worded(
        text('Wollen Sie die App verlassen und zum Betreiber der Ladesäule weitergeleitet werden?'),
      ),
      confirm: text('Weiterleiten'),
    });
    if (agreed) await this.browser.open(url);
  }
}
