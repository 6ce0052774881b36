import { Transaction } from '@models/transaction';
import {
  begunSince,
  type ChargingEvent,
  leadingSession,
  next,
  nothingKnown,
  outcomeOf,
  pauseOf,
  type SentStart,
  stopOf,
} from './charging-state';

const minute = 60_000; // ms
const begin = Date.parse('2026-01-01T12:00:00Z');

/** A session that runs from one minute on until another. */
function session(id: string, from: number, until?: number, { evseId = 'E1', key = 'app' } = {}) {
  const toTime = (minutes: number) => new Date(begin + minutes * minute).toISOString();
  return new Transaction(id, {
    transactionId: id,
    evseId,
    authenticator: { id: key, name: '' },
    startedAt: toTime(from),
    completedAt: until === undefined ? '' : toTime(until),
  });
}

const start = { evseId: 'E1', authenticatorId: 'app', sentAt: begin };
const again = { ...start, sentAt: begin + 3 * minute };
const startSent = (start: SentStart) => ({ type: 'startSent', start }) as const;
const stop = (type: 'stopSent' | 'stopFailed' | 'stopUnconfirmed', id = '7') => ({ type, id }) as const;
const silence = { type: 'unanswered' } as const;

/** An event at a minute, and the sessions that the server lists in response to a look. */
const at = (minutes: number, event: ChargingEvent | Transaction[], asked = minutes) => {
  const [time, askedAt] = [begin + minutes * minute, begin + asked * minute];
  const listed = { type: 'listed', askedAt, areOwn: true, areNewest: true } as const;
  return { time, event: Array.isArray(event) ? { ...listed, sessions: event } : event };
};
const gone = (minutes: number) => at(minutes, { type: 'gone', id: '7', askedAt: begin + minutes * minute });
const after = (steps: readonly ReturnType<typeof at>[]) =>
  steps.reduce((state, { time, event }) => next(state, event, time), nothingKnown);

const old = session('1', -60);
const own = session('7', 0.1);
const later = session('8', 0.2, undefined, { evseId: 'E2' });
const card = session('9', 0.1, undefined, { key: 'card' });

const started = at(0, startSent(start));
const led = (transactionId: string) => ({ transactionId });

describe('what is known of the charging sessions', () => {
  it.each([
    ['a start is on its way', undefined, undefined, 5000, [started, at(2, [])]],
    ['its session has begun', '7', led('7'), minute, [started, at(1, [own])]],
    [
      'it has ended while nobody looked',
      undefined,
      led('7'),
      undefined,
      [started, at(90, [session('7', 0.1, 30)])],
    ],
    [
      'the clock of the phone is ahead',
      undefined,
      led('7'),
      undefined,
      [started, at(5, [session('7', -9, -5)])],
    ],
    [
      'it is hours ahead, and the phone was locked',
      undefined,
      led('7'),
      undefined,
      [started, at(65, [session('7', -119, -60)])],
    ],
    [
      'one that this app has not known has just ended there',
      undefined,
      undefined,
      5000,
      [started, at(1, [session('1', -30, -1)])],
    ],
    ['an older one has ended there', undefined, undefined, 5000, [started, at(1, [session('1', -60, -15)])]],
    ['no session has come of it', undefined, 'none', minute, [started, at(3, [])]],
    ['none can come any more', undefined, 'none', undefined, [started, at(12, [])]],
    ['one has come late', '7', led('7'), minute, [started, at(3, []), at(5, [own])]],
    ['one has come too late', '7', 'none', minute, [started, at(12, []), at(15, [own])]],
    [
      'the server is silent',
      undefined,
      'unconfirmed',
      minute,
      [started, at(1, silence), at(2, silence), at(3, silence)],
    ],
    ['a phone wakes up and has no network yet', undefined, undefined, 5000, [started, at(30, silence)]],
    ['it was refused', undefined, undefined, undefined, [started, at(0, { type: 'startFailed', start })]],
    [
      'only the next one was refused',
      '7',
      led('7'),
      minute,
      [started, at(3, startSent(again)), at(3, { type: 'startFailed', start: again }), at(3, [own])],
    ],
    ['the car has charged there before', '1', undefined, 5000, [at(-1, [old]), started, at(1, [old])]],
    ['it charges on', '1', led('1'), minute, [at(-1, [old]), started, at(3, [old])]],
    [
      'what was to stop charges on',
      '1',
      'none',
      minute,
      [at(-1, stop('stopSent', '1')), started, at(3, [old])],
    ],
    ['somebody with a card charges there', '9', undefined, 5000, [started, at(1, [card])]],
    ['two sessions run', '8', led('7'), minute, [started, at(1, [later, own])]],
    [
      'the one started last has ended',
      '7',
      led('7'),
      minute,
      [started, at(1, [later, own]), at(2, [session('8', 0.2, 1.5), own])],
    ],
    [
      'a response is late',
      undefined,
      led('7'),
      undefined,
      [started, at(2, [session('7', 0.1, 1.5)]), at(2, [own], 1)],
    ],
    [
      'its end is taken back',
      '7',
      led('7'),
      minute,
      [started, at(1, [session('7', 0.1, 0.5)]), at(2, [own])],
    ],
    [
      'the clock was two hours ahead before',
      '7',
      undefined,
      minute,
      [at(120, [session('7', 0.1, 0.5)]), at(1, [own])],
    ],
    ['a request for it was refused', '7', led('7'), minute, [started, at(1, [own]), gone(2)]],
    [
      'another was, but not in a row',
      '7',
      led('7'),
      minute,
      [started, at(1, [own]), gone(2), at(3, [own]), gone(4)],
    ],
    [
      'the server knows it no more',
      undefined,
      led('7'),
      undefined,
      [started, at(1, [own]), gone(2), gone(3)],
    ],
    [
      'a card had failed there, which the app learns after the start',
      undefined,
      undefined,
      5000,
      [started, at(0.1, [session('1', -2, -1.5)]), at(2, [session('1', -2, -1.5)])],
    ],
    [
      'the history goes back to such a card',
      undefined,
      undefined,
      5000,
      [
        started,
        at(4, {
          type: 'listed',
          sessions: [session('1', -60, -58)],
          areOwn: true,
          askedAt: begin + 4 * minute,
        }),
      ],
    ],
    [
      'the app had asked right before',
      undefined,
      undefined,
      5000,
      [started, at(1, [session('1', -2, -1.5)], 0), at(2, [session('1', -2, -1.5)])],
    ],
    [
      'what the card had begun was about to end',
      undefined,
      undefined,
      5000,
      [started, at(0.1, [session('1', -2)], 0), at(0.2, [session('1', -2, 0.1)])],
    ],
    [
      'it was listed before the start had a response',
      '7',
      led('7'),
      minute,
      [started, at(1, [own], 0), at(1.1, [own])],
    ],
    ['a look has failed', undefined, undefined, minute, [at(0, silence)]],
    [
      'the user has signed out',
      undefined,
      undefined,
      undefined,
      [started, at(1, [own]), at(2, { type: 'signedOut' })],
    ],
  ] as const)('%s', (_, menu, outcome, pause, steps) => {
    const state = after(steps);
    expect([leadingSession(state), outcomeOf(state, start), pauseOf(state)]).toEqual([menu, outcome, pause]);
  });

  it.each([
    ['sent', 'sent', [at(0, stop('stopSent'))]],
    ['not carried out', 'overdue', [at(0, stop('stopSent')), at(1, { type: 'timePassed' })]],
    ['refused', undefined, [at(0, stop('stopSent')), at(0, stop('stopFailed'))]],
    ['unconfirmed', 'overdue', [at(0, stop('stopSent')), at(0, stop('stopUnconfirmed'))]],
    [
      'refused after that',
      'overdue',
      [
        at(0, stop('stopSent')),
        at(0, stop('stopUnconfirmed')),
        at(1, stop('stopSent')),
        at(1, stop('stopFailed')),
      ],
    ],
    ['sent again', 'sent', [at(0, stop('stopSent')), at(2, stop('stopSent'))]],
    ['sent before another was refused', 'sent', [at(0, stop('stopSent')), at(0, stop('stopFailed', '8'))]],
  ] as const)('a stop that was %s', (_, outcome, steps) => {
    expect(stopOf(after([at(0, [own]), ...steps]), '7')).toBe(outcome);
  });

  it.each([
    ['news when somebody may still wait for it', 3, ['7']],
    ['no news after hours', 180, []],
  ])('a session that has come of a start is %s', (_, minutes, news) => {
    // It may have been listed already by a response that was under way then.
    const steps = [started, at(1, [own], 0)];
    expect(begunSince(after(steps), after([...steps, at(minutes, [own])]))).toEqual(news);
  });

  it("counts of an employer's list only what has come of a start", () => {
    const listed = at(1, { type: 'listed', sessions: [card, own], askedAt: begin + minute });
    expect(leadingSession(after([listed]))).toBeUndefined();
    expect(leadingSession(after([started, listed]))).toBe('7');
  });
});
