/*
 * Runs the toast queue of `Utilities` against a fake `ToastController` that records what is
 * presented and for how long. A fake toast stays until `close` is called, either by a test or by
 * the service through `dismiss`, and its dismissal brings on the next in the queue. Page changes
 * come from a plain subject in place of `NavService`.
 */
import { provideHttpClient } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { ToastController } from '@ionic/angular/toast-controller';
import { Subject } from 'rxjs';
import { NavService } from '../navigation/nav-service';
import { Utilities } from './utilities';

describe('Utilities', () => {
  const nav = { movedOn: new Subject<void>() };
  const changePage = () => nav.movedOn.next();
  let utilities: Utilities;
  /** Messages in the order in which they showed; `close` ends the one on screen. */
  let shown: string[];
  let close: () => Promise<void>;
  let durations: number[];

  beforeEach(() => {
    shown = [];
    durations = [];
    const create = ({ message, duration }: { message: string; duration: number }) => {
      durations.push(duration);
      // Stands for a toast that can't be created; the service must then go on to the next one.
      if (message === 'broken') return Promise.reject(new Error('No toast'));
      const dismissed = Promise.withResolvers<void>();
      // Each new toast replaces `close`, so it must be called only once the toast meant is on
      // screen.
      close = () => (dismissed.resolve(), dismissed.promise);
      return Promise.resolve({
        present: () => void shown.push(message),
        addEventListener: () => undefined,
        dismiss: close,
        onDidDismiss: () => dismissed.promise,
      });
    };
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(),
        { provide: ToastController, useValue: { create } },
        { provide: NavService, useValue: nav },
      ],
    });
    utilities = TestBed.inject(Utilities);
  });

  // Also after a failed test, fake timers must not reach the next one.
  afterEach(() => vi.useRealTimers());

  const expectShown = (...messages: string[]) => vi.waitFor(() => expect(shown).toEqual(messages));

  it('shows one message at a time and drops one that waits already', async () => {
    utilities.displayToast('a', { identifier: 'gps' });
    utilities.displayToast('again a', { identifier: 'gps' });
    utilities.displayToast('b');
    utilities.displayToast('c', { identifier: 'map' });
    utilities.displayToast('again c', { identifier: 'map' });
    await expectShown('a');
    await close();
    await expectShown('a', 'b');
    await close();
    await expectShown('a', 'b', 'c');
    await close();
    // The identifier is free again once its toast has gone, so this one is not dropped.
    utilities.displayToast('a', { identifier: 'gps' });
    await expectShown('a', 'b', 'c', 'a');
  });

  it('withdraws messages on screen and in the queue', async () => {
    utilities.displayToast('offline', { duration: null, dismissOnPageChange: false, identifier: 'offline' });
    utilities.displayToast('map', { identifier: 'map' });
    utilities.displayToast();
    await expectShown('offline');
    utilities.dismissToast('map');
    // Leaves the toast on screen, which was opened with `dismissOnPageChange: false`.
    changePage();
    utilities.dismissToast('offline');
    await expectShown('offline', 'Leider ist ein Fehler aufgetreten.');
  });

  it('lets a long notice be read before it gives way, whatever else fails or changes meanwhile', async () => {
    vi.useFakeTimers();
    vi.spyOn(console, 'error').mockImplementation(() => undefined);
    // Nothing is on screen yet, so this must neither fail nor affect the toast that follows.
    changePage();
    utilities.displayToast('long', { duration: 20_000 });
    utilities.displayToast('broken');
    utilities.displayToast('next');
    // The text is short, so its reading time is the minimum of 5000 ms: at 4900 it still shows, at
    // 5100 it has given way despite its duration of 20,000.
    await vi.advanceTimersByTimeAsync(4900);
    expect(shown).toEqual(['long']);
    await vi.advanceTimersByTimeAsync(200);
    expect(shown).toEqual(['long', 'next']);
  });

  it('gives a message the time that its length asks for', async () => {
    utilities.displayToast('short');
    await expectShown('short');
    await close();
    utilities.displayToast('long '.repeat(33));
    // 33 times 5 characters at 70 ms each make 11,550 ms; a precision of -3 accepts less than 500
    // ms of difference.
    await vi.waitFor(() => expect(durations).toEqual([5000, expect.closeTo(11_500, -3)]));
  });

  it('closes a message with its page, but not one that waits', async () => {
    utilities.displayToast('a');
    utilities.displayToast('b');
    await expectShown('a');
    changePage();
    await expectShown('a', 'b');
  });
});
