import { DatePipe } from '@angular/common';
import { Component, input, output } from '@angular/core';
import { CardComponent } from '@components/card';
import { TranslatePipe } from '@core/texts/translator';
import { IonButton } from '@ionic/angular/ion-button';
import type { Ticket } from './ticket';

@Component({
  selector: 'location-ticket-card',
  imports: [CardComponent, DatePipe, IonButton, TranslatePipe],
  templateUrl: './location-ticket-card.html',
  styleUrl: './location-ticket-card.css',
})
export class LocationTicketCardComponent {
  readonly ticket = input.required<Ticket>();
  readonly onTicketDone = output<Ticket>();
}
