/*
 * Loads the tree of one location and hands it, with the location and the page's own loading state,
 * to the object that carries out the device actions. Those actions can therefore reload both the
 * tree and the details that the page shows. A login event while the page is shown reloads the tree
 * as well.
 */
import { Component, computed, inject, input } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { filter } from 'rxjs';
import { InGroupsPipe } from '@components/loading/in-groups-pipe';
import { InTurn } from '@components/loading/in-turn';
import { LoadState } from '@components/loading/load-state';
import { SquareIconButtonComponent } from '@components/square-icon-button';
import { ClientResource } from '@core/editions/client-resource';
import { Loader, type Loading } from '@core/loading/loader';
import { pageIsShown } from '@core/navigation/page-visits';
import { addStationAction } from '@core/products/add-assets-service';
import { UserResource } from '@core/session/user-resource';
import { ColonPipe } from '@core/texts/colon-pipe';
import { TranslatePipe } from '@core/texts/translator';
import type { LocationModel } from '@models/location';
import { StandortpartnerResource } from '../standortpartner-resource';
import { StationCard } from './station-card';
import { StatusPillComponent } from './status-pill';
import { TariffBlock } from './tariff-block';
import { TreeActions } from './tree-actions';

/** A site partner's part of the details page: the location's tariffs, controllers, stations and charging points. */
@Component({
  selector: 'location-details-locationpartner',
  imports: [
    ColonPipe,
    InGroupsPipe,
    InTurn,
    IonButton,
    LoadState,
    SquareIconButtonComponent,
    StationCard,
    StatusPillComponent,
    TariffBlock,
    TranslatePipe,
  ],
  templateUrl: './location-details-locationpartner.html',
  styleUrl: './location-details-locationpartner.css',
})
export default class LocationDetailsLocationpartnerComponent {
  readonly location = input.required<LocationModel>();
  /** What the page loads of the location. */
  readonly details = input.required<Loading>();

  private readonly resource = inject(StandortpartnerResource);

  /**
   * The location's id is read inside the function, at each load, because a required input has no
   * value yet while the fields are being set up.
   */
  protected readonly locationTree = new Loader(
    () => this.resource.getEmobilityLocationTree(this.location().id),
    { onEveryVisit: true, afterAbsence: true },
  );
  /**
   * Stays false as long as there is no tree, so a location that is still loading does not pass for
   * an empty one. Stations without a controller count too.
   */
  protected readonly isEmpty = computed(() => {
    const tree = this.locationTree.value();
    return !!tree && !tree.controllers.length && !tree.stations_without_controller.length;
  });
  /**
   * Has to stand below locationTree, since fields are set in order and the loader itself is
   * passed. The location and details go in as signals, not values, so the actions read what is
   * current when they run. Created here, the object can also use inject().
   */
  protected readonly actions = new TreeActions(this.location, this.locationTree, this.details);
  protected readonly mayAddStation = !inject(ClientResource).getLppDisableNewChargingStations();
  protected readonly addStation = addStationAction();

  constructor() {
    // Both inject() and takeUntilDestroyed() without an argument need the injection context of the
    // constructor; the latter ends the subscription together with the component.
    inject(UserResource)
      .userLogin.pipe(filter(pageIsShown()), takeUntilDestroyed())
      .subscribe(() => void this.locationTree.reload());
  }
}
