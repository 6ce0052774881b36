import { Component, inject, input } from '@angular/core';
import { LoadState } from '@components/loading/load-state';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '@components/page-header';
import { Loader } from '@core/loading/loader';
import { UserResource } from '@core/session/user-resource';
import { EvseResource } from '@core/stations/evse-resource';
import { text, TranslatePipe } from '@core/texts/translator';
import type { EvseModel } from '@models/evse';
import { ChosenEvse, getEvse, noSuchEvse } from './chosen-evse';
import { SessionStart } from './session-start';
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
    @if (shownEvse.value() && userResource.isAuthenticated) {
      <start-button [label]="'Ladevorgang starten' | translate" [start]="confirmCharging" />
    }
  `,
})
export class EmployeeEvseTransactionOverview {
  readonly evse = input<EvseModel>();
  readonly evseId = input<string>();

  private readonly evseResource = inject(EvseResource);
  private readonly sessionStart = inject(SessionStart);
  protected readonly userResource = inject(UserResource);

  protected readonly noSuchEvse = noSuchEvse;
  protected readonly shownEvse = new Loader(() => getEvse(this.evseResource, this.evse(), this.evseId()), {
    onEveryVisit: true,
    failure: text('Leider ist ein Fehler beim Laden der Standortinformationen aufgetreten.'),
  });

  protected readonly confirmCharging = async () => {
    const { goOn } = await this.sessionStart.send(this.shownEvse.value()!);
    return () => goOn?.([]);
  };
}
