/*
 * Reads, solves and exports tickets through the request helpers of its base class, each time in
 * the 'contract' context. Rows of the paged list pass through toTicket, so callers get tickets and
 * not raw rows.
 */
import { Injectable } from '@angular/core';
import { readRecords } from '@core/rest/envelope';
import { RestResource } from '@core/rest/rest-resource';
import { toTicket } from './ticket';

export type TicketOrder = 'date' | 'ticketStatus';

/** The incidents at the signed-in partner's locations. */
@Injectable({ providedIn: 'root' })
export class TicketsResource extends RestResource {
  /** Without an order they come by date. */
  queryCachedEmobilityTickets(offset: number, limit: number, orderBy?: TicketOrder) {
    // Spreading an undefined orderBy adds nothing, so the query then has no such key at all.
    return this.cached('tickets', 'getEmobilityTickets', {
      context: 'contract',
      query: { offset, limit, ...(orderBy && { orderBy }) },
      read: readRecords(toTicket),
    });
  }

  solveEmobilityTicket(ticketId: string) {
    return this.call('solveEmobilityTicket', { context: 'contract', query: { ticketId }, form: {} });
  }

  downloadTicketsCsv() {
    return this.download('downloadEmobilityTickets', { context: 'contract' });
  }
}
