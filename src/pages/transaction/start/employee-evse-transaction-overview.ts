/*
 * Shows an employee the chosen charging point and a button to start it. Unlike the overview for
 * drivers it loads no tariff, so the charging point itself is the value of the loader.
 */
import { Component, inject, input } from '@angular/core';
import { LoadState } from '@components/loading/load-state';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '@components/page-header';
import { Loader } from '@core/loading/loader';
import { UserResource } from '@core/session/user-resource';
import { text, TranslatePipe } from '@core/texts/translator';
import { ChosenEvse, type FindEvse, noSuchEvse } from './chosen-evse';
import { StartButton } from './start-button';

/** Starts a charging point for an employee, who pays nothing and charges with a key of the employer's. */
@Component({
  selector: 'employee-evse-transaction-overview',
  imports: [ChosenEvse, IonContent, LoadState, PageHeader, StartButton, TranslatePipe],
  template: `
    <page-header heading="Jetzt laden" />
    <ion-content>
      <load-state [of]="shownEvse" [isEmpty]="!shownEvse.value()" [emptyText]="noSuchEvse" />
      @if (shownEvse.value(); as evse) {
        <chosen-evse class="page-text" [evse]="evse" />
      }
    </ion-content>
    @if (userResource.isAuthenticated && shownEvse.value(); as evse) {
      <start-button [evse]="evse" [label]="'Ladevorgang starten' | translate" />
    }
  `,
})
export class EmployeeEvseTransactionOverview {
  readonly findEvse = input.required<FindEvse>();

  /**
   * The charging point shows without a sign-in too, but the start button needs one. In that
   * condition && yields the charging point, which is what evse then stands for.
   */
  protected readonly userResource = inject(UserResource);

  protected readonly noSuchEvse = noSuchEvse;
  /**
   * The first call reads the input and the second runs the function in it. A null result counts as
   * empty and shows noSuchEvse, while the text below is for a failed request.
   */
  protected readonly shownEvse = new Loader(() => this.findEvse()(), {
    onEveryVisit: true,
    failure: text('Leider ist ein Fehler beim Laden der Standortinformationen aufgetreten.'),
  });
}
