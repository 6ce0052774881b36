/*
 * Taps actions from start to end, with stubs for the overlay, the user's place and the toasts.
 * Each case builds an action from a few steps, taps it, and checks what was sent and what
 * `displayOutcome` was given. The stubbed place finds the user still there and keeps one
 * `patience` object, so a tap during a run meets the `busy` of that run.
 */
import { TestBed } from '@angular/core/testing';
import { FormControl, Validators } from '@angular/forms';
import { EventBus } from '../events';
import { UserPlace } from '../navigation/user-place';
import { PlatformService } from '../platform/platform-service';
import { RequestError } from '../rest/request-error';
import { action } from './action';
import { Overlays } from './overlays';
import { Utilities } from './utilities';

describe('action', () => {
  const displayOutcome = vi.fn();
  // `action` calls `inject`, which throws outside an injection context.
  const create: typeof action = (steps) => TestBed.runInInjectionContext(() => action(steps));

  beforeEach(() => {
    displayOutcome.mockReset();
    const showLoading = () => ({ hide: () => Promise.resolve(), leave: () => undefined });
    TestBed.configureTestingModule({
      providers: [
        { provide: Overlays, useValue: { showLoading } },
        { provide: UserPlace, useValue: { patience: {}, watch: () => () => true } },
        { provide: Utilities, useValue: { displayOutcome, dismissOutcome: vi.fn() } },
      ],
    });
  });

  it('ignores taps from the first one until what follows it has ended', async () => {
    const send = vi.fn(() => Promise.resolve());
    const pageChange = Promise.withResolvers<void>();
    const done = vi.fn(() => pageChange.promise);
    const tap = create({ send, done });
    const first = tap();
    // Returns at once, as `busy` still equals `patience`; only `first` stays pending.
    await tap();
    await vi.waitFor(() => expect(done).toHaveBeenCalled());
    // By now `send` has ended and only `pageChange` keeps the run open, yet this tap is ignored
    // too.
    await tap();
    pageChange.resolve();
    await first;
    expect(send).toHaveBeenCalledOnce();
    await tap();
    expect(send).toHaveBeenCalledTimes(2);
  });

  it('sends nothing for an invalid form or without a yes', async () => {
    const send = vi.fn(() => Promise.resolve());
    const field = new FormControl('', Validators.required);
    await create({ send, form: () => field })();
    await create({ send, confirm: () => Promise.resolve(false) })();
    expect(send).not.toHaveBeenCalled();
    expect(field.touched).toBe(true);
  });

  it('says so when its confirmation cannot be shown', async () => {
    const send = vi.fn(() => Promise.resolve());
    // An error that is no `RequestError` is also logged; the mock keeps that out of the test's
    // output.
    vi.spyOn(console, 'error').mockImplementationOnce(() => undefined);
    await create({ send, confirm: () => Promise.reject(new Error('The script did not come.')) })();
    expect(send).not.toHaveBeenCalled();
    expect(displayOutcome).toHaveBeenCalledOnce();
  });

  // Each row pairs an error with the complete list of toasts: the server's text, a default, a
  // default with a duration as second argument, or none once signed out.
  it.each([
    [new RequestError('refused', 200, { messageLocalized: 'Nein' }), [['Nein']]],
    [new RequestError('lost', 0), [[expect.stringContaining('nicht erreichbar')]]],
    [new RequestError('unconfirmed', 0), [[expect.stringContaining('nicht bestätigt'), expect.anything()]]],
    [new RequestError('signedOut', 401, { messageLocalized: 'Nein' }), []],
  ])('tells of %s', async (error, told) => {
    const done = vi.fn();
    await create({ send: () => Promise.reject(error), success: 'Gut', done })();
    expect(displayOutcome.mock.calls).toEqual(told);
    expect(done).not.toHaveBeenCalled();
  });

  it('tells a refusal and a lost change in the words that it is given, and has the page load anew', async () => {
    const reload = vi.fn();
    TestBed.inject(EventBus).subscribe('screen:outdated', reload);
    const texts = { failure: 'Nein', unconfirmed: () => 'Vielleicht' };
    for (const kind of ['refused', 'unconfirmed'] as const) {
      // In the second round this shows that the refusal has published nothing, so the one call
      // counted at the end comes from `unconfirmed`.
      expect(reload).not.toHaveBeenCalled();
      await create({ send: () => Promise.reject(new RequestError(kind, 0)), ...texts })();
    }
    expect(displayOutcome.mock.calls.map(([message]) => message as string)).toEqual(['Nein', 'Vielleicht']);
    expect(reload).toHaveBeenCalledOnce();
  });

  it('orders nothing that costs money while another page frames the app', async () => {
    // Must come before `create`, as `action` reads `isFramed` when it is created, not on the tap.
    Object.assign(TestBed.inject(PlatformService), { isFramed: true });
    const send = vi.fn(() => Promise.resolve());
    await create({ isCostly: true, send })();
    expect(send).not.toHaveBeenCalled();
    expect(displayOutcome).toHaveBeenCalledOnce();
    await create({ send })();
    expect(send).toHaveBeenCalledOnce();
  });
});
