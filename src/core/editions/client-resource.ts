import { inject, Injectable } from '@angular/core';
import { Subject } from 'rxjs';
import type { ClientEdition, ClientEntry } from '@models/client-edition';
import { ClientType } from '@models/edition-enums';
import { MarkerSvgFragments } from '@models/marker-svg';
import { EventBus } from '../events';
import { localStore } from '../storage/local-store';
import { activeClientKey } from './active-client';
import { APP_CONFIGURATION } from './app-configuration';
import { type EditionGetters, editionGetters } from './edition-getters';

/** Gives every getter of the table its place on the accessor, bound to the edition that is active at the call. */
const EditionAccessor = class {
  declare readonly activeClient: ClientEdition | undefined;

  constructor() {
    for (const [name, read] of Object.entries(editionGetters)) {
      Object.defineProperty(this, name, { value: () => read(this.activeClient) });
    }
  }
} as unknown as new () => EditionGetters;

/** Knows the app's configuration and the active edition, and gives every edition setting, or its default. */
@Injectable({ providedIn: 'root' })
export class ClientResource extends EditionAccessor {
  readonly config = inject(APP_CONFIGURATION);
  private readonly events = inject(EventBus);

  readonly activeClient = this.config.activeClient;
  /** Lends API root and key to a network app while no edition is active. */
  readonly networkClient = this.config.networkClient;

  /** Fired by the root when the user has picked another edition, just before the app starts anew. */
  readonly clientChanged = new Subject<ClientEntry>();

  getActiveClient(): ClientEdition | undefined {
    return this.activeClient;
  }

  /** Remembers another edition for the next start; the root handles the event by starting the app anew. */
  setActiveClient(client: ClientEntry): void {
    if (this.activeClient?.id === client.id) return;
    localStore.setItem(activeClientKey, client.id);
    this.events.publish('client:setActiveClient', client);
  }

  getClients(): readonly ClientEntry[] {
    return this.config.clients;
  }

  /** How the names of the files that the app saves begin. */
  getFileStem(): string {
    return (this.activeClient?.title || this.activeClient?.id || '').replace(/\s/g, '-');
  }

  /** Employers and employees count as drivers. Without an active edition an app is neither this nor the next. */
  isDriverApp(): boolean {
    return this.getClientType() === ClientType.ENDNUTZER;
  }

  isPartnerApp(): boolean {
    return this.getClientType() === ClientType.STANDORTPARTNER;
  }

  isNetworkApp(): boolean {
    return this.config.clients.length > 1;
  }

  /** Whether this is the network app with the given configuration id. */
  isChildClientFrom(configurationId: string): boolean {
    return this.isNetworkApp() && this.config.id === configurationId;
  }

  /** Whether the active edition's id holds the text: editions whose id does behave like that edition. */
  isClientIdIncluded(text: string): boolean {
    return !!text && !!this.activeClient?.id.includes(text);
  }

  getClientLocationHeaderPath(roaming = false): string {
    const { locationHeader, locationHeaderRoaming } = this.activeClient ?? {};
    return (roaming && locationHeaderRoaming) || locationHeader || 'assets/img/charging-station-default.jpg';
  }

  /** The mark of roaming locations; `instead` selects the one that takes the vehicle's place. */
  getClientMarkerRoamingIcon(instead = false): string {
    return (
      this.activeClient?.markerRoamingIcon ||
      (instead ? MarkerSvgFragments.roamingDecoratorInstead : MarkerSvgFragments.roamingDecorator)
    );
  }
}
