import { inject, Injectable, signal } from '@angular/core';
import { Subject } from 'rxjs';
import type { ClientEdition } from '@models/client-edition';
import { ClientType } from '@models/edition-enums';
import { MarkerSvgFragments } from '@models/marker-svg';
import { EventBus } from '../events';
import { localStore } from '../storage/local-store';
import { APP_CONFIGURATION } from './app-configuration';
import { type EditionGetters, editionGetters } from './edition-getters';

const activeClientKey = 'activeClientId';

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

  /** Fired by the root when the user has picked another edition, just before the app starts anew. */
  readonly clientChanged = new Subject<ClientEdition>();

  private readonly active = signal<ClientEdition | undefined>(undefined);

  constructor() {
    super();
    this.getActiveClient();
  }

  get activeClient(): ClientEdition | undefined {
    return this.active();
  }

  /** Lends API root and key to a network app while no edition is active. */
  get networkClient(): ClientEdition | undefined {
    return this.isNetworkApp() ? this.config.networkClient : undefined;
  }

  /** The active edition; while there is none, every call looks for one again. */
  getActiveClient(): ClientEdition | undefined {
    if (!this.active()) this.active.set(this.findActiveClient());
    return this.active();
  }

  /** Makes an edition active and remembers it; the root handles the event by starting the app anew. */
  setActiveClient(edition: ClientEdition): void {
    if (this.active()?.id === edition.id) return;
    this.active.set(edition);
    localStore.setItem(activeClientKey, edition.id);
    this.events.publish('client:setActiveClient', edition);
  }

  /** Makes an edition active for this run alone, as a widget does: the user's own choice stays. */
  serve(edition: ClientEdition): void {
    this.active.set(edition);
  }

  getClients(): readonly ClientEdition[] {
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

  private findActiveClient(): ClientEdition | undefined {
    const { clients } = this.config;
    if (clients.length === 1) {
      console.log('There is only one client');
      return clients[0];
    }
    // A network app can give each edition a host of its own: the first label is then the edition's id.
    const label = /^([\w-]+)\.(?:\w+)?(?:(?:\.\w{2,3})|localhost)/.exec(location.hostname)?.[1];
    if (label) {
      const named = clients.find(({ id }) => id === label);
      console.log(named ? `Took client from subdomain: ${label}` : `No client found with id ${label}`);
      if (named) return named;
    }
    const storedId = localStore.getItem(activeClientKey);
    if (!storedId) return undefined;
    console.log('Took client from localstorage');
    return clients.find(({ id }) => id === storedId);
  }
}
