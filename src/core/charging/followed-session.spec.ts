import { TestBed } from '@angular/core/testing';
import { EventBus } from '@core/events';
import { NavService } from '@core/navigation/nav-service';
import { Utilities } from '@core/overlays/utilities';
import { UserResource } from '@core/session/user-resource';
import { UserStorage } from '@core/storage/user-storage';
import { Transaction } from '@models/transaction';
import { of, Subject, throwError } from 'rxjs';
import { FollowedSession, hasComeOf } from './followed-session';
import { TransactionResource } from './transaction-resource';

const minute = 60_000; // ms

describe('FollowedSession', () => {
  const start = { evseId: 'DE*ABC*E1', authenticatorId: 'app' };
  const session = (id: string, { evseId = start.evseId, key = 'app', hasEnded = false } = {}) =>
    new Transaction(id, {
      transactionId: id,
      evseId,
      authenticator: { id: key, name: '' },
      completedAt: hasEnded ? '2026-01-01' : '',
    });
  const running = session('7');
  const tell = vi.fn();
  const resource = {
    getRunningTransactions: vi.fn(),
    getEmobilityTransactionById: vi.fn(),
  };
  const { getRunningTransactions: newest, getEmobilityTransactionById: byId } = resource;
  let stored: Map<string, unknown>;
  let page: string;

  /** The app as it is after a start, with what it has stored before. */
  function startApp({ isEmployer = false } = {}): FollowedSession {
    const storage = {
      get: async (key: string) => stored.get(key),
      set: async (key: string, value: unknown) => void stored.set(key, value),
      remove: async (key: string) => void stored.delete(key),
    };
    const user = {
      isAuthenticated: true,
      isEmployer: false,
      learnRole: async () => void (user.isEmployer = isEmployer),
      getAppAuthenticatorId: async () => 'app',
      userLogin: new Subject(),
    };
    TestBed.resetTestingModule().configureTestingModule({
      providers: [
        { provide: TransactionResource, useValue: resource },
        { provide: UserResource, useValue: user },
        { provide: UserStorage, useValue: storage },
        { provide: NavService, useValue: { current: () => ({ page }) } },
        { provide: Utilities, useValue: { displayToast: tell } },
      ],
    });
    return TestBed.inject(FollowedSession);
  }
  const pass = (minutes: number) => vi.advanceTimersByTimeAsync(minutes * minute);

  beforeEach(() => {
    vi.useFakeTimers();
    vi.resetAllMocks();
    stored = new Map();
    page = 'charging-list-overview';
    newest.mockReturnValue(of([]));
  });
  afterEach(() => vi.useRealTimers());

  it('finds a session that begins after everybody has given up, also after a restart, and says so', async () => {
    startApp().expect(start);
    await pass(5);
    vi.clearAllTimers();

    const followed = startApp();
    await followed.resume();
    newest.mockReturnValue(of([running]));
    await pass(1);
    expect(followed.activeTransactionId()).toBe('7');
    await pass(5);
    expect(tell).toHaveBeenCalledTimes(1);
  });

  it('looks at each start, until the server has responded, for a session that has begun elsewhere', async () => {
    newest.mockReturnValue(throwError(() => 'Bad gateway'));
    const followed = startApp();
    await followed.resume();
    await pass(3);
    newest.mockReturnValue(of([running]));
    await pass(1);
    expect([followed.activeTransactionId(), stored.get('active_transaction_id')]).toEqual(['7', '7']);
    expect(tell).not.toHaveBeenCalled();
  });

  it('lets go of a session that has ended, wherever it was found, and then is quiet', async () => {
    const followed = startApp();
    followed.follow(running);
    byId.mockReturnValue(of(running));
    await pass(1);
    expect(followed.activeTransactionId()).toBe('7');
    byId.mockReturnValue(of(session('7', { hasEnded: true })));
    await pass(1);
    expect([followed.activeTransactionId(), stored.size]).toEqual([null, 0]);
    newest.mockClear();
    await pass(5);
    expect(newest).not.toHaveBeenCalled();
  });

  it('follows what an employer has started to its end, and no session of an employee', async () => {
    const followed = startApp({ isEmployer: true });
    const employees = session('8', { key: 'card' });
    newest.mockReturnValue(of([employees]));
    await followed.resume();
    const afterCheck = () => pass(1).then(() => followed.activeTransactionId());
    expect(await afterCheck()).toBeNull();
    followed.expect(start);
    expect(await afterCheck()).toBeNull();
    newest.mockReturnValue(of([employees, running]));
    expect(await afterCheck()).toBe('7');
    newest.mockReturnValue(of([employees]));
    byId.mockReturnValue(of(running));
    expect(await afterCheck()).toBe('7');
    byId.mockReturnValue(of(session('7', { hasEnded: true })));
    expect(await afterCheck()).toBeNull();
  });

  it('keeps to a session until it has ended, then follows another, and tells of each that comes of a start', async () => {
    const followed = startApp();
    followed.follow(running);
    const [second, third] = ['DE*ABC*E2', 'DE*ABC*E3'].map((evseId, at) => session(`${8 + at}`, { evseId }));
    for (const { evseId } of [second, third]) followed.expect({ ...start, evseId });
    newest.mockReturnValue(of([second, running]));
    await pass(3);
    newest.mockReturnValue(of([third, second, running]));
    await pass(1);
    expect([followed.activeTransactionId(), tell.mock.calls.length]).toEqual(['7', 2]);
    newest.mockReturnValue(of([second]));
    byId.mockImplementation((id: string) => of(session(id, { hasEnded: true })));
    await pass(1);
    expect([followed.activeTransactionId(), stored.get('active_transaction_id')]).toEqual(['8', '8']);
  });

  it('leaves the search to the page that waits for the session', async () => {
    const followed = startApp();
    page = 'evse-transaction';
    followed.expect(start);
    await pass(2);
    expect(newest).not.toHaveBeenCalled();
  });

  it('believes no response that is older than the session', async () => {
    const followed = startApp();
    const response = new Subject<Transaction[]>();
    newest.mockReturnValue(response);
    followed.expect(start);
    await pass(1);
    followed.follow(running);
    response.next([]);
    await pass(0);
    expect(followed.activeTransactionId()).toBe('7');
  });

  it('takes up nothing that was stored for a former user', async () => {
    stored.set('active_transaction_id', '7');
    const followed = startApp();
    const resumed = followed.resume();
    TestBed.inject(EventBus).publish('user:cleared');
    await resumed;
    expect(followed.activeTransactionId()).toBeNull();
    await pass(5);
    expect(newest).not.toHaveBeenCalled();
  });

  it('looks often right after a start, then every minute, and stops when no session has come of it', async () => {
    startApp().expect(start);
    await pass(1);
    expect(newest).toHaveBeenCalledTimes(12);
    await pass(2);
    newest.mockClear();
    await pass(2);
    expect(newest).toHaveBeenCalledTimes(2);
    await pass(10);
    newest.mockClear();
    await pass(10);
    expect(newest).not.toHaveBeenCalled();
  });

  it('tells the session before a start from the one that comes of it', () => {
    const followed = startApp();
    followed.follow(running);
    const sent = followed.expect(start);
    const card = session('9', { key: 'card' });
    expect([running, session('8'), card].map((each) => hasComeOf(each, sent))).toEqual([false, true, false]);
  });
});
