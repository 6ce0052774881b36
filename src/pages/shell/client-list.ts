/*
 * Lists the editions of the app and lets the user switch to another one. Every edition is paired
 * with its distance from the device where that can be had, and the pairs are sorted unless the
 * configuration asks for its own order. A choice either activates a different edition or leaves
 * the page for the start of the one already active. The legal texts are fetched on request and
 * shown in a modal.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { IonAvatar } from '@ionic/angular/ion-avatar';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonList } from '@ionic/angular/ion-list';
import { PageHeader } from '@components/page-header';
import { ClientResource } from '@core/editions/client-resource';
import { UserPlace } from '@core/navigation/user-place';
import { action } from '@core/overlays/action';
import { Overlays } from '@core/overlays/overlays';
import { RequestError } from '@core/rest/request-error';
import { ConsentStore } from '@core/session/consent-store';
import { type LegalDocument, TermResource } from '@core/session/term-resource';
import { LocationResource } from '@core/stations/location-resource';
import { text, TranslatePipe } from '@core/texts/translator';
import type { ClientEntry } from '@models/client-edition';
import { ClientListSorting } from '@models/edition-enums';

interface Entry {
  readonly client: ClientEntry;
  /** Metres from the device to the edition's map centre. */
  readonly distance: number | null;
}

/** The nearest first, then those without a distance; by title where it makes no difference. */
const byDistance = (a: Entry, b: Entry) =>
  (a.distance ?? Infinity) - (b.distance ?? Infinity) || a.client.title.localeCompare(b.client.title);

/** The list from which the user of a network app picks an edition. */
@Component({
  selector: 'client-list',
  imports: [
    IonAvatar,
    IonButton,
    IonContent,
    IonFooter,
    IonItem,
    IonLabel,
    IonList,
    PageHeader,
    TranslatePipe,
  ],
  templateUrl: './client-list.html',
  styleUrl: './client-list.css',
})
export default class ClientListComponent {
  private readonly clientResource = inject(ClientResource);
  private readonly termResource = inject(TermResource);
  private readonly place = inject(UserPlace);
  private readonly overlays = inject(Overlays);

  /**
   * Must stand above locationResource, whose initialiser reads it; class fields are set from top
   * to bottom.
   */
  private readonly isSorted =
    this.clientResource.config.clientlistSorting !== ClientListSorting.CLIENT_LIST_DEFINITION;
  /** Those who want no map service are not asked where they are. */
  private readonly locationResource =
    this.isSorted && inject(ConsentStore).hasGoogleConsent() ? inject(LocationResource) : undefined;

  protected readonly isNetworkApp = this.clientResource.isNetworkApp();
  protected readonly activeClient = this.clientResource.activeClient;
  protected readonly selectedId = signal(this.activeClient?.id);
  protected readonly sortedClients = computed(() => {
    const entries = this.clientResource.getClients().map((client) => {
      const { lat, lng } = client.mapCenter ?? {};
      // Null stands for an unknown distance: no location service is in use, or it yields nothing
      // for this map centre.
      const distance = this.locationResource?.getDistance(lat, lng) ?? null;
      return { client, distance, distanceText: this.locationResource?.getDistanceAsString(distance) };
    });
    // Distances of 300, none and 120 come out as 120, 300, none. Two entries without one give
    // Infinity - Infinity, which is NaN and falsy, so their titles decide. toSorted returns a new
    // array and leaves entries alone.
    return this.isSorted ? entries.toSorted(byDistance) : entries;
  });

  protected selectClient(client: ClientEntry): void {
    this.selectedId.set(client.id);
    // With no active edition the right side is undefined, so any choice counts as a change.
    if (client.id !== this.activeClient?.id) return this.clientResource.setActiveClient(client);
    void this.place.goTo(this.clientResource.isDriverApp() ? 'charging-list-overview' : 'welcome-page');
  }

  protected openPrivacyPolicy(): Promise<void> {
    return this.openDocument(text('Datenschutz'), () => this.termResource.getNonCachedPrivacyPolicy());
  }

  protected openImprint(): Promise<void> {
    return this.openDocument(text('Impressum'), () => this.termResource.getNonCachedImprint());
  }

  private readonly openDocument = action({
    mayRepeat: true,
    // The title is of no use to the request; it is a parameter so that done receives it together
    // with the loaded document.
    send: (_title: string, request: () => Promise<LegalDocument>) => request(),
    done: (document, title) => this.overlays.openModal('user-content', { title, htmlContent: document.text }),
    // Only a RequestError hands on its code; other errors give undefined.
    failure: (error) => (error instanceof RequestError ? error.errorCode : undefined),
  });
}
