/*
 * Checks how a server row becomes a ticket, one pair of row and expected part at a time. Fields
 * that a pair does not list go unchecked, because toMatchObject compares just the given ones.
 */
import { type TicketRow, toTicket } from './ticket';

describe('Ticket', () => {
  // The flood row shows the fallbacks: 'constructor' is a property that objects inherit, not a
  // member, so the status becomes 'undefined'.
  it.each<[TicketRow, object]>([
    [
      { type: 'HEARTBEAT_FAILURE', ticketStatus: 'NEW' },
      { type: 'heartbeat', status: 'new' },
    ],
    [
      { type: 'vandalism', ticketStatus: 'resolved' },
      { type: 'vandalism', status: 'resolved' },
    ],
    [
      { type: 'flood', ticketStatus: 'constructor', createdAt: 'soon' },
      { type: 'unknown', status: 'undefined', created: null },
    ],
    [
      { subject: 'a', error: { code: 'E1', translation: 'b', information: 'c' } },
      { subject: 'E1', information: 'b' },
    ],
    [{ error: { code: 'E1', information: 'c' } }, { information: 'c' }],
    [
      { subject: 'a', error: { information: 'c' } },
      { subject: 'a', information: undefined },
    ],
  ])('reads %o', (row, ticket) => expect(toTicket(row, '1')).toMatchObject(ticket));
});
