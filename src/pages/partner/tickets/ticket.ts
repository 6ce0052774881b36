/*
 * Turns a server row into the ticket that the app works with, whose type is derived from the
 * mapping itself. Type and status go through one lookup that compares whole strings, case
 * included, with each member's name and value, and a miss ends in a fixed fallback member. An
 * error code, where there is one, takes the place of the subject.
 */
import { required } from '@core/rest/envelope';
import { TicketStatus, TicketType } from '@models/location-enums';
import { toDate } from '@models/server-values';

export interface TicketRow {
  readonly createdAt?: string;
  readonly resolvedAt?: string;
  readonly type?: string;
  readonly ticketStatus?: string;
  /** Of the location. */
  readonly name?: string;
  readonly comment?: string;
  readonly subject?: string;
  readonly error?: { readonly code?: string; readonly translation?: string; readonly information?: string };
}

/** The server names a member by its value or by its name. */
const find = <Value extends string>(members: Readonly<Record<string, Value>>, given?: string) =>
  Object.entries(members).find((member) => member.includes(given ?? ''))?.[1];

/**
 * Code 'E1' with translation 'b' and subject 'a' gives subject 'E1' and information 'b'. Without a
 * code the information stays undefined, even if the error carries some.
 */
export const toTicket = ({ error, ...row }: TicketRow, id: string) => ({
  id: required(id, 'its id'),
  created: toDate(row.createdAt),
  resolved: toDate(row.resolvedAt),
  type: find(TicketType, row.type) ?? TicketType.UNKNOWN,
  status: find(TicketStatus, row.ticketStatus) ?? TicketStatus.UNDEFINED,
  locationName: row.name,
  message: row.comment,
  subject: error?.code || row.subject || '',
  information: error?.code ? error.translation || error.information : undefined,
});

/** An incident at a site partner's location. */
export type Ticket = Readonly<ReturnType<typeof toTicket>>;
