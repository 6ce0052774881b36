/*
 * Lists a partner's tickets in batches of 10, with sorting, marking as done and a CSV download.
 * The paged list gets its batches from `query` and depends on the `sorting` signal, so a choice in
 * `showSortOptions` loads it anew. Marking a ticket as done asks first, then sends and reloads the
 * list. Where the ticket menu is disabled, the page leads elsewhere and requests no tickets. The
 * empty text waits for a loaded value: until then `value()` is undefined, and its length isn't 0.
 */
import { Component, inject, signal } from '@angular/core';
import { FloatingButton } from '@components/floating-button';
import { LoadMore } from '@components/loading/load-more';
import { LoadState } from '@components/loading/load-state';
import { PullToRefresh } from '@components/loading/pull-to-refresh';
import { PageHeader } from '@components/page-header';
import { ClientResource } from '@core/editions/client-resource';
import { Modular } from '@core/editions/modular';
import { PagedList } from '@core/loading/paged-list';
import { NavService } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { Overlays } from '@core/overlays/overlays';
import { PlatformService } from '@core/platform/platform-service';
import { saveFile } from '@core/platform/save-file';
import { ColonPipe } from '@core/texts/colon-pipe';
import { text, TranslatePipe, Translator } from '@core/texts/translator';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { TicketStatus } from '@models/location-enums';
import { EMPTY } from 'rxjs';
import { LocationTicketCardComponent } from './location-ticket-card';
import type { Ticket } from './ticket';
import { type TicketOrder, TicketsResource } from './tickets-resource';

/** The incidents at a site partner's locations. */
@Component({
  selector: 'location-tickets',
  imports: [
    FloatingButton,
    IonButton,
    IonContent,
    LoadMore,
    LoadState,
    LocationTicketCardComponent,
    PageHeader,
    PullToRefresh,
    TranslatePipe,
  ],
  template: `
    <page-header heading="Meine Störungen" [hasMenu]="!isModular">
      @if (tickets.items().length) {
        <ion-button [attr.aria-label]="'Sortieren nach' | translate" (click)="showSortOptions()">
          <span class="icon icon-lm-filter" aria-hidden="true"></span>
        </ion-button>
      }
    </page-header>
    <ion-content class="ground" fixedSlotPlacement="before">
      <pull-to-refresh slot="fixed" [of]="tickets" />
      <load-state
        emptyText="Keine Tickets gefunden."
        emptyIcon="lm-check-mark"
        [of]="tickets"
        [isEmpty]="tickets.value()?.length === 0"
      />
      <div class="cards">
        @for (ticket of tickets.items(); track ticket.id) {
          <location-ticket-card [ticket]="ticket" (onTicketDone)="solveTicket($event)" />
        }
      </div>
      <load-more [of]="tickets" />
      @if (!isDevice && tickets.value()) {
        <floating-button
          slot="fixed"
          icon="lm-download"
          label="Als CSV-Datei herunterladen"
          [disabled]="!tickets.items().length"
          (tapped)="download()"
        />
      }
    </ion-content>
  `,
})
export default class LocationTicketsComponent {
  private readonly clientResource = inject(ClientResource);
  private readonly colon = inject(ColonPipe);
  private readonly nav = inject(NavService);
  private readonly overlays = inject(Overlays);
  private readonly ticketsResource = inject(TicketsResource);
  private readonly translator = inject(Translator);

  /**
   * On a device the template leaves out the download button.
   */
  protected readonly isDevice = inject(PlatformService).isDevice;
  protected readonly isModular = inject(Modular).isModular;
  /**
   * Fields are initialised in order, so this is set before `tickets` can call `query`.
   */
  private readonly isClosed = this.clientResource.getLppDisableTicketMenu();
  /** A new record for each choice: the same order loads anew, too. */
  private readonly sorting = signal<{ sortBy: TicketOrder }>({ sortBy: 'date' });

  protected readonly tickets = new PagedList((offset, limit) => this.query(offset, limit), {
    limit: 10,
    endsWithShortBatch: true,
    dependsOn: this.sorting,
    onEveryVisit: true,
    afterAbsence: true,
    failure: text('Leider ist ein Fehler beim Laden der Tickets aufgetreten.'),
  });

  protected readonly solveTicket = action({
    confirm: () =>
      this.overlays.ask({
        title: text('Ticket erledigen'),
        message: text('Sind Sie sicher, dass dieses Ticket erledigt ist?'),
        confirm: text('Ich bin sicher'),
      }),
    // A ticket that is no longer new gives false without a request, and `success` then says that
    // it was already done. The status is the one that came with the list.
    send: async ({ id, status }: Ticket) =>
      status === TicketStatus.NEW && this.ticketsResource.solveEmobilityTicket(id),
    success: (wasSent) =>
      wasSent ? text('Das Ticket wurde erfolgreich erledigt.') : text('Das Ticket ist bereits erledigt.'),
    // The next ticket need not wait for the list.
    apply: () => void this.tickets.reload(),
    failure: text('Das Ticket konnte leider nicht als erledigt markiert werden.'),
  });

  protected readonly download = action({
    mayRepeat: true,
    // The request takes no order or offset, so it doesn't depend on how far the list is loaded. A
    // file stem of 'abc' gives 'abc-tickets.csv'.
    send: () => this.ticketsResource.downloadTicketsCsv(),
    done: (file) => saveFile(`${this.clientResource.getFileStem()}-tickets.csv`, file, 'text/csv'),
  });

  /**
   * The fields are initialised before this body runs, so the list already exists when the redirect
   * starts; that is why `query` has a check of its own.
   */
  constructor() {
    // As the only page: a way back would lead to a page that the edition doesn't have.
    if (this.isClosed) void this.nav.setRoot('charging-list-overview');
  }

  protected async showSortOptions(): Promise<void> {
    // Texts are translated here, before the overlay gets them, because the colon has to be added
    // to the finished title.
    const translate = (key: string) => this.translator.translate(key);
    const sortBy = await this.overlays.choose<TicketOrder>({
      title: this.colon.transform(translate(text('Sortieren nach'))),
      confirm: text('Ok'),
      chosen: this.sorting().sortBy,
      options: [
        { value: 'date', label: translate(text('Datum')) },
        { value: 'ticketStatus', label: translate(text('Status')) },
      ],
    });
    // Closing without a choice leaves the signal alone, so the list isn't loaded again.
    if (sortBy) this.sorting.set({ sortBy });
  }

  private query(offset: number, limit: number) {
    // Completes without a value, so no request goes out while the redirect is under way.
    if (this.isClosed) return EMPTY;
    const { sortBy } = this.sorting();
    // The order 'date' goes along with the first batch alone: offset 0 sends 'date', offset 10
    // sends undefined. 'ticketStatus' is sent at any offset.
    return this.ticketsResource.queryCachedEmobilityTickets(
      offset,
      limit,
      offset && sortBy === 'date' ? undefined : sortBy,
    );
  }
}
