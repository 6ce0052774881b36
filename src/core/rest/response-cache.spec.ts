/*
 * Checks what the cache delivers, in which order, and what it keeps, with hand-made observables in
 * place of requests. `load` runs one query to its end and thereby fills the cache, so that a
 * second call shows the cached value beside the fresh one. Within a test, each step builds on what
 * earlier steps have stored.
 */
import { TestBed } from '@angular/core/testing';
import { EMPTY, lastValueFrom, of, Subject, throwError, toArray } from 'rxjs';
import { EventBus } from '../events';
import { ResponseCache } from './response-cache';

describe('ResponseCache', () => {
  let cache: ResponseCache;
  const read = (body: unknown) => {
    if (body === 'bad') throw new Error('unreadable');
    return body;
  };
  // `toArray` gathers all values into one list, which is empty, and no error, where nothing comes.
  const load = (response: unknown) =>
    lastValueFrom(cache.query('key', 'transactions', of(response), read).pipe(toArray()));

  beforeEach(() => (cache = TestBed.inject(ResponseCache)));
  afterEach(() => vi.useRealTimers());

  it('delivers the cached response, then the fresh one', async () => {
    expect(await load('old')).toEqual(['old']);
    expect(await load('new')).toEqual(['old', 'new']);
    expect(await cache.get('key', 'transactions')).toBe('new');
  });

  it('still delivers the cached response when the request fails', async () => {
    await load('old');
    const seen: unknown[] = [];
    // A bare string has no status and so counts as no lost server: 'old' comes from the recall
    // before the request.
    const failing = cache.query(
      'key',
      'transactions',
      throwError(() => 'offline'),
      read,
    );
    await new Promise<void>((resolve) =>
      failing.subscribe({
        next: (value) => seen.push(value),
        error: (error) => resolve(void seen.push(error)),
      }),
    );
    expect(seen).toEqual(['old', 'offline']);
  });

  it('caches nothing that cannot be read, and sends the request although what is cached cannot', async () => {
    await load('old');
    await expect(load('bad')).rejects.toThrow('unreadable');
    expect(await cache.get('key', 'transactions')).toBe('old');
    // Goes past `read`, which then throws for the cached value; the query drops it and still sends
    // the request.
    await cache.put('key', 'transactions', 'bad');
    expect(await load('new')).toEqual(['new']);
  });

  it('counts an expired response only while there is no network, and deletes all but the newest', async () => {
    // Only the date is faked, so promises and real timers go on as usual.
    vi.useFakeTimers({ toFake: ['Date'] });
    await cache.put('key', 'transactions', 'old');
    vi.advanceTimersByTime(86_400_001);
    const deliver = () => lastValueFrom(cache.query('key', 'transactions', EMPTY, read).pipe(toArray()));
    expect(await deliver()).toEqual([]);
    dispatchEvent(new Event('offline'));
    expect(await deliver()).toEqual(['old']);
    // What is read by itself, such as a coupon, ends with its time.
    expect(await cache.get('key', 'transactions')).toBeUndefined();

    // With 'old' there are 51 expired entries once the next day is over. The put of 'other' then
    // sweeps: it sorts them newest first, keeps 50 and so removes 'old' alone.
    for (let at = 0; at < 50; at++) await cache.put(`${at}`, 'transactions', 'newer');
    vi.advanceTimersByTime(86_400_001);
    await cache.put('other', 'transactions', 'new');
    expect(await deliver()).toEqual([]);
    expect(await cache.get('0', 'transactions', { evenExpired: true })).toBe('newer');
    dispatchEvent(new Event('online'));
  });

  it('forgets what names a bank account', async () => {
    expect(await load({ data: { IBAN: 'DE02120300000000202051' } })).toHaveLength(1);
    expect(await cache.get('key', 'transactions')).toBeUndefined();
  });

  it('keeps nothing of a former user, not even a response that comes late', async () => {
    await load('old');
    await cache.put('key', 'privacy', 'policy');
    const late = new Subject<string>();
    const done = lastValueFrom(cache.query('key', 'transactions', late, read));
    // The query has to be under way before the user changes, else it would belong to the next one.
    await vi.waitFor(() => expect(late.observed).toBe(true));
    TestBed.inject(EventBus).publish('user:cleared');
    await cache.clearUserGroups();
    late.next('late');
    late.complete();
    expect(await done).toBe('late');
    expect(await cache.get('key', 'transactions')).toBeUndefined();
    expect(await cache.get('key', 'privacy')).toBe('policy');
  });
});
