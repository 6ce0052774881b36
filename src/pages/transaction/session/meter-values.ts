/*
 * Renders a small table with time and meter reading at the start of a session, and adds the row
 * for its end once the session no longer runs. Where the session has signed data and the app does
 * not run on a device, a button fetches that data and saves it as a file. The session comes in
 * from the parent and is not changed here.
 */
import { DatePipe, DecimalPipe, formatDate } from '@angular/common';
import { Component, inject, input } from '@angular/core';
import { DefaultValuePipe, KiloPipe } from '@components/pipes/value-pipes';
import { IonButton } from '@ionic/angular/ion-button';
import { PlatformService } from '@core/platform/platform-service';
import { saveFile } from '@core/platform/save-file';
import { TransactionResource } from '@core/charging/transaction-resource';
import { action } from '@core/overlays/action';
import { TranslatePipe } from '@core/texts/translator';
import type { Transaction } from '@models/transaction';

/** What the meter showed at the start of a session and at its end, and the file in which it has signed them. */
@Component({
  selector: 'meter-values',
  imports: [DatePipe, DecimalPipe, DefaultValuePipe, IonButton, KiloPipe, TranslatePipe],
  template: `
    <h2>{{ (session().isRunning() ? 'Startwerte' : 'Start- und Endwerte') | translate }}</h2>
    <table class="figures">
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
          <td>{{ session().startedAt | date: 'dd.MM.yyyy HH:mm' | defaultValue }}</td>
          <td>{{ session().meterValueStart | kilo | number: '1.3-3' | defaultValue }} kWh</td>
        </tr>
        @if (!session().isRunning()) {
          <tr>
            <th scope="row">{{ 'Ende' | translate }}</th>
            <td>{{ session().completedAt | date: 'dd.MM.yyyy HH:mm' | defaultValue }}</td>
            <td>{{ session().meterValueStop | kilo | number: '1.3-3' | defaultValue }} kWh</td>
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
})
export class MeterValues {
  readonly session = input.required<Transaction>();

  /**
   * Hides the download button on devices, whatever the session holds.
   */
  protected readonly isDevice = inject(PlatformService).isDevice;
  private readonly transactionResource = inject(TransactionResource);

  protected readonly downloadSignedData = action({
    mayRepeat: true,
    // The session is read at the moment of the click, so the request is for the one shown then.
    // Its result goes to done as the content of the file.
    send: () => this.transactionResource.getEmobilityTransactionSignedCalibrationData(this.session().id),
    done: (data) => {
      // Asterisks are not allowed in file names on every system, so they are taken out:
      // DE*ABC*E12*3 becomes deabce123.
      const evse = this.session().evseId.toLowerCase().replaceAll('*', '');
      // This is the time of the download and not of the session, so files saved in different
      // seconds get different names. The underscores stand where a time usually has colons, which
      // some file systems refuse. The fixed locale keeps the name independent of the user's
      // language.
      const time = formatDate(Date.now(), 'dd-MM-yyyy-HH_mm_ss', 'en-US');
      saveFile(`${evse}-${time}.metra`, data, 'application/xml');
    },
  });
}
