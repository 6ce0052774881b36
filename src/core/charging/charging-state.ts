import type { SessionOrder, Transaction } from '@models/transaction';

const minute = 60_000; // ms
/** So often the app looks for the session after a start, and so long somebody waits for it. */
const lookEvery = 5000; // ms
const waitedFor = 25 * lookEvery;
/** So long a session may still come of a start. */
const awaitedFor = 12 * minute;
/** Long enough for every charging point to carry out a stop. */
const stopsWithin = minute;
/** So many requests in a row fail before the server counts as silent. */
const silentAfter = 3;
/** Of each kind. What is older has ended long ago. */
const kept = 50;
/** Only among so many of the newest is one that runs without the app knowing it. */
export const newestSessions = 5;

/** A start that was sent. Whatever its response, a session may come of it. */
export interface SentStart extends SessionOrder {
  /** Also tells one start from another. */
  readonly sentAt: number;
}

interface ExpectedSession extends SentStart {
  /** Ids of the sessions that were known before. */
  readonly before: readonly string[];
  readonly sessionId?: string;
  /** When the server was last asked in vain. */
  readonly missedAt: number;
}

interface KnownSession {
  readonly id: string;
  readonly startedAt: number;
  readonly hasEnded: boolean;
  /** When the server was asked that said so. */
  readonly askedAt: number;
  /** Since when each request for it alone has been refused. */
  readonly missedSince?: number;
}

/** What the app knows of the user's charging. All times are milliseconds since 1970. */
export interface ChargingState {
  /** That of the last event. */
  readonly time: number;
  /** Those that are surely the user's, the newest first. */
  readonly sessions: readonly KnownSession[];
  readonly starts: readonly ExpectedSession[];
  /** By the ids of the sessions, each with the time until which the charging point may take to carry it out. */
  readonly stops: readonly { readonly id: string; readonly until: number }[];
  /** How many requests have failed since the last response. */
  readonly failures: number;
}

export const nothingKnown: ChargingState = { time: 0, sessions: [], starts: [], stops: [], failures: 0 };

interface Listed {
  readonly type: 'listed';
  readonly sessions: readonly Transaction[];
  readonly askedAt: number;
  /** Else they can be an employee's or a guest's: of those only what has come of a start counts. */
  readonly areOwn?: boolean;
  /** The user's newest, all of them: what is missing has not begun. */
  readonly areNewest?: boolean;
}

export type ChargingEvent =
  | { readonly type: 'startSent' | 'startFailed'; readonly start: SentStart }
  | { readonly type: 'stopSent' | 'stopFailed' | 'stopUnconfirmed'; readonly id: string }
  /** The server knows no such session. */
  | { readonly type: 'gone'; readonly id: string; readonly askedAt: number }
  | Listed
  | { readonly type: 'unanswered' | 'timePassed' | 'signedOut' };

/** What is known after an event. */
export function next(before: ChargingState, event: ChargingEvent, time: number): ChargingState {
  return event.type === 'signedOut' ? nothingKnown : { ...before, ...change(before, event, time), time };
}

function change(state: ChargingState, event: ChargingEvent, time: number): Partial<ChargingState> {
  const { sessions, starts, stops, failures } = state;
  const lastStop = 'id' in event && stops.findLast(({ id }) => id === event.id);
  switch (event.type) {
    case 'startSent': {
      const start = { ...event.start, before: sessions.map(({ id }) => id), missedAt: 0 };
      return { starts: [...starts, start].slice(-kept) };
    }
    case 'startFailed':
      return { starts: starts.filter(({ sentAt }) => sentAt !== event.start.sentAt) };
    case 'stopSent':
      return { stops: [...stops, { id: event.id, until: time + stopsWithin }].slice(-kept) };
    case 'stopUnconfirmed':
      return { stops: stops.map((stop) => (stop === lastStop ? { ...stop, until: time } : stop)) };
    case 'stopFailed':
      return { stops: stops.filter((stop) => stop !== lastStop) };
    case 'gone': {
      const { id, askedAt } = event;
      const last = sessions.find((each) => each.id === id);
      if (!last || last.hasEnded || isOutdated(last, askedAt, time)) return {};
      // For a while it can be a gateway that refuses.
      const { missedSince = askedAt } = last;
      const missed = { ...last, askedAt, missedSince, hasEnded: askedAt - missedSince >= minute };
      return { sessions: sessions.map((each) => (each === last ? missed : each)) };
    }
    case 'unanswered':
      return { failures: failures + 1 };
    case 'listed': {
      const { askedAt, areOwn, areNewest } = event;
      const listed = { ...event, sessions: withoutForgotten(event.sessions, sessions) };
      const found = starts.map((start) => ({ ...start, ...find(state, start, listed, time) }));
      const known = new Map(sessions.map((each) => [each.id, each]));
      for (const session of listed.sessions) {
        const { id, startedAt } = session;
        const last = known.get(id);
        if (!areOwn && !last && !found.some(({ sessionId }) => sessionId === id)) continue;
        if (last && isOutdated(last, askedAt, time)) continue;
        known.set(id, { id, startedAt: Number(startedAt), hasEnded: !session.isRunning(), askedAt });
      }
      const newestFirst = [...known.values()].toSorted((a, b) => b.startedAt - a.startedAt);
      return { starts: found, sessions: newestFirst.slice(0, kept), failures: areNewest ? 0 : failures };
    }
    default:
      return {};
  }
}

/** A charging point that loses its connection leaves a session without an end, which would seem to run for ever. */
function withoutForgotten(listed: readonly Transaction[], known: readonly KnownSession[]): Transaction[] {
  const begins = new Map([...known, ...listed].map(({ id, startedAt }) => [id, Number(startedAt)]));
  const newSince = [...begins.values()].toSorted((a, b) => b - a).at(newestSessions - 1) ?? 0;
  return listed.filter(({ id }) => !(begins.get(id)! < newSince) || known.some((each) => each.id === id));
}

/** Whether a later request has told of a session already. A time to come stems from a clock that was set back since. */
const isOutdated = (last: KnownSession, askedAt: number, now: number) =>
  askedAt < last.askedAt && last.askedAt <= now;

/** Whether a session may still come of a start. */
const isOpen = ({ sessionId, missedAt, sentAt }: ExpectedSession) =>
  !sessionId && missedAt < sentAt + awaitedFor;

/** Looks for the session of a start. */
function find(
  state: ChargingState,
  start: ExpectedSession,
  { sessions, askedAt, areNewest }: Listed,
  time: number,
): Partial<ExpectedSession> {
  if (!isOpen(start)) return {};
  const { sentAt, before, missedAt } = start;
  // What was asked for earlier can still tell what had ended by then. A start to come stems from a clock that was set back.
  const wasAskedSince = askedAt > sentAt || sentAt > time;
  // The device's clock tells nothing about the server's, but no session has lasted longer than the start is ago.
  const isOld = ({ startedAt, completedAt }: Transaction) =>
    !!completedAt && (!wasAskedSince || Number(completedAt) - Number(startedAt) > time - sentAt);
  // What has ended counts only among the newest: the history goes back for years.
  const fitting = sessions.filter(
    (each) => (areNewest || each.isRunning()) && each.isOf(start) && !stopOf(state, each.id),
  );
  // Once old, always old: after a while a short one could pass for that of the start.
  const known = [...before, ...fitting.filter(isOld).map(({ id }) => id)];
  const session =
    wasAskedSince &&
    (fitting.find((each) => !known.includes(each.id)) ??
      // When no new one has come in time, the car charges with the one from before the start.
      fitting.find((each) => each.isRunning() && askedAt >= sentAt + waitedFor));
  if (session) return { sessionId: session.id };
  return { before: [...new Set(known)], missedAt: areNewest ? Math.max(missedAt, askedAt) : missedAt };
}

/** The session that was started last of those that run: the menu leads there. */
export const leadingSession = ({ sessions }: ChargingState) => sessions.find(({ hasEnded }) => !hasEnded)?.id;

/**
 * What has become of a start: the id of its session, which can have ended by now; `none` when the server knows of none
 * after the usual time, `unconfirmed` when it can't be asked. Nothing as long as it is worth waiting.
 */
export function outcomeOf({ starts, failures, time }: ChargingState, { sentAt }: SentStart) {
  const start = starts.find((each) => each.sentAt === sentAt);
  if (start?.sessionId) return { transactionId: start.sessionId };
  if (!start || time < sentAt + waitedFor) return undefined;
  if (start.missedAt >= sentAt + waitedFor) return 'none';
  return failures >= silentAfter ? 'unconfirmed' : undefined;
}

/** Ids of the new sessions that have come of a start since then. Hours after the start that is no news any more. */
export const begunSince = (before: ChargingState, { starts, time }: ChargingState) =>
  starts
    .filter(({ sentAt }) => time < sentAt + awaitedFor)
    .flatMap(({ sessionId = [], before: known }) => (known.includes(String(sessionId)) ? [] : sessionId))
    .filter((id) => !before.starts.some(({ sessionId }) => sessionId === id));

/**
 * What has become of the stop of a session that runs: it is `sent`, or not carried out in time. Then the session runs on,
 * but may end at any moment, and must not pass for a new one.
 */
export function stopOf({ stops, time }: ChargingState, id: string): 'sent' | 'overdue' | undefined {
  const stop = stops.findLast((each) => each.id === id);
  return stop && (time < stop.until ? 'sent' : 'overdue');
}

/** How often to look at the clock, in milliseconds: that the time for a stop is over has no event of its own. */
export const clockPauseOf = ({ stops, time }: ChargingState) =>
  stops.some(({ until }) => time < until) ? 1000 : undefined;

/** How often to look at the newest sessions, in milliseconds. Undefined when there is nothing to learn. */
export function pauseOf(state: ChargingState): number | undefined {
  const open = state.starts.filter(isOpen);
  if (open.some((start) => !outcomeOf(state, start))) return lookEvery;
  return open.length || state.failures || leadingSession(state) ? minute : undefined;
}
