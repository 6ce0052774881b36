import { DatePipe } from '@angular/common';
import { Component, inject, input, output } from '@angular/core';
import { RecordCard } from '@components/record-card';
import { Overlays } from '@core/overlays/overlays';
import { text, TranslatePipe } from '@core/texts/translator';
import { IonButton } from '@ionic/angular/ion-button';
import type { Ticket } from './ticket';

@Component({
  selector: 'location-ticket-card',
  imports: [DatePipe, IonButton, RecordCard, TranslatePipe],
  templateUrl: './location-ticket-card.html',
  styleUrl: './location-ticket-card.css',
})
export class LocationTicketCardComponent {
  readonly ticket = input.required<Ticket>();
  /** The partner has confirmed that it is done. */
  readonly onTicketDone = output<Ticket>();

  private readonly overlays = inject(Overlays);
  private isAsking = false;

  protected async ticketDone(): Promise<void> {
    if (this.isAsking) return;
    this.isAsking = true;
    const question = this.overlays.ask({
      title: text('Ticket erledigen'),
      message: text('Sind Sie sicher, dass dieses Ticket erledigt ist?'),
      confirm: text('Ich bin sicher'),
    });
    if (await question.finally(() => (this.isAsking = false))) this.onTicketDone.emit(this.ticket());
  }
}
