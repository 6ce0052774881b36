/*
 * Holds what the template needs to show one station: the station itself, the actions for its
 * devices and a flag about its controller. It keeps no state of its own and loads nothing.
 */
import { Component, input } from '@angular/core';
import { ColonPipe } from '@core/texts/colon-pipe';
import { IonButton } from '@ionic/angular/ion-button';
import { CardComponent, CardSubsectionComponent } from '@components/card';
import { ConnectorInfoComponent } from '@components/connector-info';
import { SquareIconButtonComponent } from '@components/square-icon-button';
import { TranslatePipe } from '@core/texts/translator';
import type { TreeStation } from '@models/location-tree';
import { ButtonStatus } from '@models/screen-enums';
import { StationStatusComponent } from './station-status';
import { StatusPillComponent } from './status-pill';
import type { TreeActions } from './tree-actions';

/** One station of the tree with its charging points. */
@Component({
  selector: 'station-card',
  imports: [
    CardComponent,
    CardSubsectionComponent,
    ColonPipe,
    ConnectorInfoComponent,
    IonButton,
    SquareIconButtonComponent,
    StationStatusComponent,
    StatusPillComponent,
    TranslatePipe,
  ],
  templateUrl: './station-card.html',
  styleUrl: './station-card.css',
})
export class StationCard {
  readonly station = input.required<TreeStation>();
  /**
   * Passed in and not created here, so cards that are given the same object share its expanded
   * charging points and its actions.
   */
  readonly actions = input.required<TreeActions>();
  readonly lacksController = input(false);
  /**
   * A template reaches only members of its component, so the enum has to be one.
   */
  protected readonly ButtonStatus = ButtonStatus;
}
