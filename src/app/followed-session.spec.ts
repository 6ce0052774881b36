import { TestBed } from '@angular/core/testing';
import { of, Subject, throwError } from 'rxjs';
import { NavService } from '@core/navigation/nav-service';
import { Utilities } from '@core/overlays/utilities';
import { TransactionResource } from '@core/charging/transaction-resource';
import { UserResource } from '@core/session/user-resource';
import { UserStorage } from '@core/storage/user-storage';
import { Transaction } from '@models/transaction';
import { FollowedSession } from './followed-session';

/**
 * Equals `checkEvery` in the service, so moving the clock by one `minute` fires exactly one check.
 * The tests count on this when they change an answer between two checks.
 */
const minute = 60_000; // ms

describe('FollowedSession', () => {
  const running = new Transaction('7', { transactionId: '7', evseId: 'DE*ABC*E1' });
  const displayToast = vi.fn();
  const getMostRecentTransaction = vi.fn();
  // Lives outside `startApp`, so a second call within a test finds what the first app has stored.
  let stored: Map<string, unknown>;
  // Read anew on each call of `current()`, so a test can still change the page after `startApp`.
  let page: string;

  /** The app as it is after a start, with what it has stored before. */
  function startApp({ isEmployer = false } = {}) {
    const transactionResource = {
      activeTransactionId: null,
      startRequested: new Subject<void>(),
      transactionStarted: new Subject<Transaction>(),
      getMostRecentTransaction,
      queryCachedEmobilityTransactions: vi.fn(),
      getEmobilityTransactionById: vi.fn(),
    };
    const storage = {
      get: async (key: string) => stored.get(key),
      set: async (key: string, value: unknown) => void stored.set(key, value),
      remove: async (key: string) => void stored.delete(key),
    };
    // The reset gives a second call in the same test an injector of its own. Without it `TestBed`
    // would refuse to be configured again once something had been injected.
    TestBed.resetTestingModule().configureTestingModule({
      providers: [
        { provide: TransactionResource, useValue: transactionResource },
        {
          provide: UserResource,
          useValue: {
            isAuthenticated: true,
            isEmployer,
            getAppAuthenticatorId: async () => 'app',
            userLogin: new Subject(),
            userLogout: new Subject(),
          },
        },
        { provide: UserStorage, useValue: storage },
        { provide: NavService, useValue: { current: () => ({ page }) } },
        { provide: Utilities, useValue: { displayToast } },
      ],
    });
    // Injecting creates the service, whose constructor subscribes to the subjects. A `Subject`
    // replays nothing, so this has to happen before a test fires one.
    return { followed: TestBed.inject(FollowedSession), transactionResource };
  }

  beforeEach(() => {
    // Fakes `Date` along with `setInterval`. The service needs both to agree: the interval
    // triggers the checks, and `Date.now()` decides whether a session is still awaited.
    vi.useFakeTimers();
    vi.resetAllMocks();
    stored = new Map();
    page = 'charging-list-overview';
    // Has to follow `resetAllMocks`, which would wipe this answer. `null` means that the server
    // knows of no running session.
    getMostRecentTransaction.mockReturnValue(of(null));
  });
  afterEach(() => vi.useRealTimers());

  it('finds a session that begins after everybody has given up, also after a restart, and says so', async () => {
    startApp().transactionResource.startRequested.next();
    // Five checks find nothing, but the start is awaited for twelve minutes, so seven are left for
    // the next app.
    await vi.advanceTimersByTimeAsync(5 * minute);
    // Ends the first app's polling as a closed app would, while the clock and `stored` stay as
    // they are. If its interval went on, it would call the same mock and could use up the single
    // failure below.
    vi.clearAllTimers();

    const { followed, transactionResource } = startApp();
    // Reads the stored deadline, sets up the polling again and, as no session id is stored, checks
    // at once.
    await followed.resume();
    // Minute six fails. The service must neither stop nor take this for an answer, so that minute
    // seven can find the session.
    getMostRecentTransaction.mockReturnValueOnce(throwError(() => 'offline'));
    await vi.advanceTimersByTimeAsync(minute);
    getMostRecentTransaction.mockReturnValue(of(running));
    await vi.advanceTimersByTimeAsync(minute);
    expect(transactionResource.activeTransactionId).toBe('7');
    // Five more checks return the same session. Its id is already the followed one, so the toast
    // must not come again.
    await vi.advanceTimersByTimeAsync(5 * minute);
    expect(displayToast).toHaveBeenCalledTimes(1);
  });

  it('follows what an employer has started to its end, and no session of an employee', async () => {
    // Holds just the fields that the service reads of a session; the cast covers the rest of
    // `Transaction`.
    const session = (id: string, key: string, isRunning = true) =>
      ({ id, authenticator: { id: key }, isRunning: () => isRunning }) as Transaction;
    const { transactionResource } = startApp({ isEmployer: true });
    const { queryCachedEmobilityTransactions: newest, getEmobilityTransactionById: byId } =
      transactionResource;
    // The async variant also lets promises settle between timers, so the check has gone through
    // its awaits before the id is read.
    const afterCheck = () =>
      vi.advanceTimersByTimeAsync(minute).then(() => transactionResource.activeTransactionId);
    transactionResource.startRequested.next();
    // Session 8 runs, but its key is "card" and not the app's own "app", so it must be passed over
    // although it is the newest.
    newest.mockReturnValue(of([session('8', 'card')]));
    expect(await afterCheck()).toBeNull();
    newest.mockReturnValue(of([session('8', 'card'), session('7', 'app')]));
    expect(await afterCheck()).toBe('7');
    // From here on the session is asked for by its id, because one is being followed.
    byId.mockReturnValue(of(session('7', 'app')));
    expect(await afterCheck()).toBe('7');
    // `newest` still lists session 7 as running. It is not asked any more, since finding the
    // session has ended the waiting, and so the ended session is let go.
    byId.mockReturnValue(of(session('7', 'app', false)));
    expect(await afterCheck()).toBeNull();
  });

  it('leaves the news to the page that waits for the session', async () => {
    const { transactionResource } = startApp();
    // On this page the service still takes over the id, but returns before it shows the toast or
    // fires `transactionStarted`.
    page = 'evse-transaction';
    transactionResource.startRequested.next();
    getMostRecentTransaction.mockReturnValue(of(running));
    await vi.advanceTimersByTimeAsync(minute);
    expect(transactionResource.activeTransactionId).toBe('7');
    expect(displayToast).not.toHaveBeenCalled();
  });

  it('believes no response that is older than the session', async () => {
    const { transactionResource } = startApp();
    // Stays unanswered until the test emits, which keeps a check hanging while the session begins.
    const response = new Subject<null>();
    getMostRecentTransaction.mockReturnValue(response);
    transactionResource.startRequested.next();
    await vi.advanceTimersByTimeAsync(minute);
    // The hanging check began when no session was followed. Now the id is 7, and from this
    // difference the service sees that the coming `null` is out of date.
    transactionResource.transactionStarted.next(running);
    response.next(null);
    // Lets the rest of the check run; otherwise the expectation would be tested before the late
    // answer had been dealt with.
    await vi.advanceTimersByTimeAsync(0);
    expect(transactionResource.activeTransactionId).toBe('7');
  });

  it('stops polling when no session has come of a start', async () => {
    startApp().transactionResource.startRequested.next();
    await vi.advanceTimersByTimeAsync(60 * minute);
    // Checks run at minutes 1 to 12. At minute 12 the time is no longer below the deadline, so
    // that check, finding nothing, clears the interval, and the other 48 minutes bring no call.
    expect(getMostRecentTransaction).toHaveBeenCalledTimes(12);
  });
});
