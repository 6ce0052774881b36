/*
 * Keeps the tickets about partners' locations and lets users list, solve and download them. The
 * list starts with invented tickets spread over the demo partner's locations, and `add` puts later
 * ones in front. All three operations go through `of`, so users reach only tickets of locations
 * they own. A ticket counts as open as long as it has no `resolvedAt`, and `toRow` turns that into
 * the status shown in both the list and the download.
 */
import { hour, timestamp } from '../calendar.ts';
import { csvFile } from '../csv.ts';
import { contractGet, contractPost, operation, page, refuse } from '../rest.ts';
import type { World } from '../world.ts';
import { business, type Site } from './business.ts';
import { demoPartner } from './demo-sites.ts';

interface Incident {
  readonly type: string;
  readonly comment: string;
  readonly subject?: string;
  readonly error?: { readonly code: string; readonly translation: string };
}

interface Ticket extends Incident {
  readonly id: string;
  readonly site: Site;
  /** By the world's clock. */
  readonly createdAt: number;
  resolvedAt?: number;
}

const incidents: readonly Incident[] = [
  {
    type: 'status',
    error: { code: 'GroundFailure', translation: 'Fehlerstrom erkannt' },
    comment: 'Der Schutzschalter hat ausgelöst.',
  },
  {
    type: 'blocked',
    subject: 'Stellplatz zugeparkt',
    comment: 'Seit heute früh steht ein Lieferwagen vor der Säule.',
  },
  {
    type: 'vandalism',
    subject: 'Display beschädigt',
    comment: 'Die Scheibe hat einen Sprung, die Anzeige ist kaum lesbar.',
  },
  {
    type: 'heartbeat',
    subject: 'Keine Verbindung',
    comment: 'Das Steuergerät hat sich seit 30 Minuten nicht gemeldet.',
  },
  {
    type: 'status',
    error: { code: 'ConnectorLockFailure', translation: 'Verriegelung gestört' },
    comment: 'Der Stecker ließ sich nicht verriegeln.',
  },
  {
    type: 'feedback',
    subject: 'Beschilderung',
    comment: 'Die Ladeplätze sind von der Einfahrt aus schwer zu finden.',
  },
  { type: 'other', comment: 'Die Beleuchtung über den Ladeplätzen ist ausgefallen.' },
];

/** The tickets of a world's site partners, the newest first. */
export const tickets = (world: World) => {
  const list: Ticket[] = [];
  // The id is computed before the ticket goes in: the first gets 5201, the 27 from the start end
  // at 5227 and the next is 5228. This stays unique only as long as no ticket is removed from the
  // list.
  const add = (site: Site, incident: Incident, createdAt = world.now(), resolvedAt?: number) =>
    void list.unshift({ ...incident, id: String(5201 + list.length), site, createdAt, resolvedAt });

  // Locations without stations get no tickets, which leaves out the demo partner's last one. At
  // least one must remain, or the remainder below would be NaN.
  const sites = world
    .use(business)
    .sitesOf(demoPartner)
    .filter(({ stations }) => stations.length);
  // Runs from the oldest to the newest, because `add` inserts at the front and the list must end
  // up newest first.
  for (let age = 26; age >= 0; age--) {
    // Age 0 is 3 hours old, age 2 is 3 + 114.6 = 117.6 hours old. Age 2 is also the youngest
    // solved one, and solving takes 30.4 hours at most, so no solution lies in the future.
    const createdAt = world.now() - (3 + age * 57.3) * hour;
    const isOpen = [0, 1, 3, 8, 15].includes(age);
    add(
      sites[age % sites.length],
      incidents[age % incidents.length],
      createdAt,
      isOpen ? undefined : createdAt + (2.4 + (age % 5) * 7) * hour,
    );
  }

  // The array is new but the tickets in it are the stored ones, so setting `resolvedAt` on a found
  // ticket lasts.
  return { add, of: (owner: string) => list.filter(({ site }) => site.owner === owner) };
};

/**
 * Takes the site out of the row and puts only its name and id in, so the owner's address and the
 * devices do not travel with each ticket.
 */
const toRow = ({ site, createdAt, resolvedAt, ...ticket }: Ticket) => ({
  ...ticket,
  name: site.data.name,
  locationId: site.id,
  createdAt: timestamp(createdAt),
  resolvedAt: resolvedAt ? timestamp(resolvedAt) : undefined,
  ticketStatus: resolvedAt ? 'resolved' : 'new',
});

operation(
  'getEmobilityTickets',
  ({ world, user, query }) => {
    const rows = world.use(tickets).of(user.email).map(toRow);
    // "new" sorts before "resolved", so open tickets come first. The sort is stable and keeps the
    // newest first within each group; with another `orderBy` the order stays as it is.
    if (query.get('orderBy') === 'ticketStatus')
      rows.sort((a, b) => a.ticketStatus.localeCompare(b.ticketStatus));
    return page(rows, query);
  },
  contractGet,
);

operation(
  'solveEmobilityTicket',
  ({ world, user, query }) => {
    const ticket = world
      .use(tickets)
      .of(user.email)
      .find(({ id }) => id === query.get('ticketId'));
    if (!ticket) return refuse('Dieses Ticket gibt es nicht.');
    // Solving a ticket again succeeds but keeps the first time.
    ticket.resolvedAt ??= world.now();
    return { success: true };
  },
  contractPost,
);

operation(
  'downloadEmobilityTickets',
  ({ world, user }) => {
    // Holds all of the user's tickets, not one page. The subject column prefers the error code,
    // since an incident with an error has no subject.
    const lines = [
      ['Ticket', 'Standort', 'Status', 'Typ', 'Erstellt am', 'Behoben am', 'Betreff', 'Mitteilung'],
      ...world
        .use(tickets)
        .of(user.email)
        .map(toRow)
        .map((row) => [
          row.id,
          row.name,
          row.ticketStatus,
          row.type,
          row.createdAt,
          row.resolvedAt,
          row.error?.code ?? row.subject,
          row.comment,
        ]),
    ];
    return csvFile(lines);
  },
  contractGet,
);
