/*
 * Visits pages with a replaced `window.open`, so that a plain object plays the window and its
 * `closed` flag is the only sign of the end.
 */
import { TestBed } from '@angular/core/testing';
import { OutsideBrowser } from './outside-browser';

describe('a visit to an outside page in a browser', () => {
  const visit = (url: string) => TestBed.inject(OutsideBrowser).visit(url);

  afterEach(() => {
    vi.useRealTimers();
    vi.restoreAllMocks();
  });

  it('ends when the window is closed, which cannot reach the app', async () => {
    // Before the visit, whose interval would otherwise run on the real clock.
    vi.useFakeTimers();
    const opened = { closed: false, opener: window };
    vi.spyOn(window, 'open').mockReturnValue(opened as unknown as Window);
    const ended = vi.fn();
    void (await visit('https://pay.example'))!.closed.then(ended);
    expect(opened.opener).toBeNull();
    await vi.advanceTimersByTimeAsync(3000);
    expect(ended).not.toHaveBeenCalled();
    opened.closed = true;
    // The flag is looked at every 1000 ms, so one more second must notice it.
    await vi.advanceTimersByTimeAsync(1000);
    expect(ended).toHaveBeenCalled();
  });

  it('does not begin with a blocked window or with a script for a URL', async () => {
    const open = vi.spyOn(window, 'open').mockReturnValue(null);
    expect(await visit('https://pay.example')).toBeUndefined();
    await visit('javascript:alert(1)');
    // The one call is the first visit's; the script is turned away before `window.open`.
    expect(open).toHaveBeenCalledOnce();
  });
});
