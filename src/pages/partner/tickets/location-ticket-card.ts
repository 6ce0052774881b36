/*
 * Takes one ticket and reports through `onTicketDone` that it is to be marked as done; the request
 * is left to `LocationTicketsComponent`, which answers the event with `solveTicket`.
 */
import { DatePipe } from '@angular/common';
import { Component, input, output } from '@angular/core';
import { RecordCard } from '@components/record-card';
import { ColonPipe } from '@core/texts/colon-pipe';
import { TranslatePipe } from '@core/texts/translator';
import { IonButton } from '@ionic/angular/ion-button';
import type { Ticket } from './ticket';

@Component({
  selector: 'location-ticket-card',
  imports: [ColonPipe, DatePipe, IonButton, RecordCard, TranslatePipe],
  templateUrl: './location-ticket-card.html',
  styleUrl: './location-ticket-card.css',
})
export class LocationTicketCardComponent {
  readonly ticket = input.required<Ticket>();
  readonly onTicketDone = output<Ticket>();
}
