/*
 * Offers a partner the pages for adding a location, in one of two forms. The loader asks for the
 * partner's locations, and each response goes first to the parent as lacksLocations and then to
 * the template. An empty response shows the text with full buttons; before the first response, and
 * with any location, the floating button shows instead. Both forms lead to add().
 */
import { Component, computed, inject, output } from '@angular/core';
import { FloatingActions } from '@components/floating-actions';
import { ClientResource } from '@core/editions/client-resource';
import { Loader } from '@core/loading/loader';
import { NavService } from '@core/navigation/nav-service';
import { LocationResource } from '@core/stations/location-resource';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe } from '@core/texts/translator';
import { IonButton } from '@ionic/angular/ion-button';
import { tap } from 'rxjs';
import { ownNoLocation } from '../no-locations';

/**
 * As const keeps the page a literal type, which add() demands. The page is also the key by which
 * the template tracks the buttons, so no two additions may share one.
 */
const location = { label: text('Standort anlegen'), icon: 'lm-plus', page: 'location-add' } as const;
const homecharger = {
  label: text('Homecharger anlegen'),
  icon: 'lm-plus',
  page: 'homecharger-location-add',
} as const;

/** What site partners can add: a button over map and list, and the only thing to do while they have no location. */
@Component({
  selector: 'partner-additions',
  imports: [ClientTextPipe, FloatingActions, IonButton, TranslatePipe],
  template: `
    @if (own.value()?.length === 0) {
      <div class="nothing">
        <span class="icon icon-lm-map-pin" aria-hidden="true"></span>
        <p>{{ ownNoLocation | clientText | translate }}</p>
        @for (addition of additions(); track addition.page) {
          <ion-button [fill]="$first ? 'solid' : 'outline'" (click)="add(addition.page)">{{
            addition.label | clientText | translate
          }}</ion-button>
        }
      </div>
    } @else {
      <floating-actions icon="lm-add-location" [actions]="additions()" (chosen)="add($event.page)" />
    }
  `,
})
export class PartnerAdditions {
  private readonly nav = inject(NavService);
  private readonly clientResource = inject(ClientResource);
  private readonly locationResource = inject(LocationResource);

  /** Whether map and list would be empty. */
  readonly lacksLocations = output<boolean>();

  /**
   * A template reaches only members of its class, not the constants of the module.
   */
  protected readonly ownNoLocation = ownNoLocation;
  /**
   * The order matters: the first addition gets the solid button, the others an outlined one.
   */
  protected readonly additions = computed(() =>
    this.clientResource.getLppEnableFleetFeatures() ? [location, homecharger] : [location],
  );
  /**
   * Only whether the list is empty counts: length 0 emits true, length 1 false. Emitting in the
   * pipe tells the parent about every response, also after a later visit, when a first location
   * may have been added.
   */
  protected readonly own = new Loader(
    () =>
      this.locationResource
        .queryCachedLocations(undefined, undefined, 0, 1)
        .pipe(tap(({ length }) => this.lacksLocations.emit(!length))),
    { onEveryVisit: true },
  );

  /**
   * Only 'location-add' takes a parameter; the homecharger page is opened without one.
   */
  protected add(page: 'location-add' | 'homecharger-location-add'): void {
    void (page === 'location-add' ? this.nav.push(page, { locationString: 'new' }) : this.nav.push(page));
  }
}
