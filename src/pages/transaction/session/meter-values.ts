import { DatePipe, DecimalPipe } from '@angular/common';
import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { format } from 'date-fns';
import { firstValueFrom } from 'rxjs';
import { Overlays } from '../../../core/overlays/overlays';
import { PlatformService } from '../../../core/platform/platform-service';
import { saveFile } from '../../../core/platform/save-file';
import { TransactionResource } from '../../../core/session/transaction-resource';
import { TranslatePipe } from '../../../core/texts/translator';
import type { Transaction } from '../../../models/transaction';

/** What the meter showed at the start of a session and at its end, and the file in which it has signed them. */
@Component({
  selector: 'meter-values',
  imports: [DatePipe, DecimalPipe, IonButton, TranslatePipe],
  template: `
    <h2>{{ (session().isRunning() ? 'Startwerte' : 'Start- und Endwerte') | translate }}</h2>
    <table>
      <thead>
        <tr>
          <td></td>
          <th scope="col">{{ 'Zeitpunkt' | translate }}</th>
          <th scope="col">{{ 'Zählerstand' | translate }}</th>
        </tr>
      </thead>
      <tbody>
        <tr>
          <th scope="row">{{ 'Start' | translate }}</th>
          <td>{{ session().startedAt | date: 'dd.MM.yyyy HH:mm' }}</td>
          <td>{{ session().meterValueStart / 1000 | number: '1.3-3' }} kWh</td>
        </tr>
        @if (!session().isRunning()) {
          <tr>
            <th scope="row">{{ 'Ende' | translate }}</th>
            <td>{{ session().completedAt | date: 'dd.MM.yyyy HH:mm' }}</td>
            <td>{{ session().meterValueStop / 1000 | number: '1.3-3' }} kWh</td>
          </tr>
        }
      </tbody>
    </table>
    @if (session().signedData && !isDevice) {
      <ion-button expand="block" fill="outline" (click)="downloadSignedData()">
        <span slot="start" class="icon icon-lm-download" aria-hidden="true"></span>
        {{ 'Messwerte herunterladen' | translate }}
      </ion-button>
    }
  `,
  styles: `
    ion-button {
      margin-block: var(--space-m);
    }
  `,
  styleUrl: './figures.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class MeterValues {
  readonly session = input.required<Transaction>();

  protected readonly isDevice = inject(PlatformService).isDevice;
  private readonly overlays = inject(Overlays);
  private readonly transactionResource = inject(TransactionResource);

  /** Without an answer, or with a refusal for one, there is no file. */
  protected async downloadSignedData(): Promise<void> {
    const { id, evseId } = this.session();
    const request = this.transactionResource.getEmobilityTransactionSignedCalibrationData(id);
    const data = await this.overlays.whileLoading(() => firstValueFrom(request)).catch(() => undefined);
    if (!data || data.type.includes('json')) return;
    const name = `${evseId.toLowerCase().replaceAll('*', '')}-${format(new Date(), 'dd-MM-yyyy-HH_mm_ss')}.metra`;
    saveFile(name, data, 'application/xml');
  }
}
