import { Component, inject, input, model } from '@angular/core';
import { PlatformService } from '@core/platform/platform-service';
import { TranslatePipe } from '@core/texts/translator';
import { IonSegment } from '@ionic/angular/ion-segment';
import { IonSegmentButton } from '@ionic/angular/ion-segment-button';
import { IonToolbar } from '@ionic/angular/ion-toolbar';

export type ListView = 'list' | 'table';

/** Lets the user of a desktop choose between cards and a table. Phones and tablets have the cards. */
@Component({
  selector: 'list-or-table',
  imports: [IonSegment, IonSegmentButton, IonToolbar, TranslatePipe],
  template: `
    @if (!isMobile) {
      <ion-toolbar
        ><ion-segment
          [value]="view()"
          (ionChange)="view.set($event.detail.value === 'table' ? 'table' : 'list')"
        >
          <ion-segment-button value="list">{{ 'Liste' | translate }}</ion-segment-button>
          <ion-segment-button value="table" [disabled]="isEmpty()">{{
            'Tabelle' | translate
          }}</ion-segment-button>
        </ion-segment></ion-toolbar
      >
    }
  `,
})
export class ListOrTable {
  readonly view = model<ListView>('list');
  /** There is nothing to make a table of. */
  readonly isEmpty = input(false);

  protected readonly isMobile = inject(PlatformService).isMobile;
}
