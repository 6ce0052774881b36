import { computed, ElementRef, inject, type Signal, signal } from '@angular/core';
import type { AbstractControl } from '@angular/forms';
import { defer, lastValueFrom, type Observable } from 'rxjs';
import { checksOf } from '../forms/checks-of';
import { revealErrors } from '../forms/reveal-errors';
import { EventBus } from '../events';
import { UserPlace } from '../navigation/user-place';
import { ConnectivityService } from '../platform/connectivity-service';
import { PlatformService } from '../platform/platform-service';
import { isLost, isSignedOut, isUnconfirmed, messageOf, RequestError } from '../rest/request-error';
import { isMeant } from './is-meant';
import { ServerChanges } from '../rest/server-changes';
import { Overlays } from './overlays';
import { text } from '../texts/translator';
import { Utilities } from './utilities';

/** Undefined stands for the default text; false says that the page has told the user in its own way. */
type Message = string | undefined | false;
type Explanation = string | ((error: unknown) => Message | Promise<Message>);

const framedNotice = text(
  'In einer eingebetteten Ansicht geht das nicht. Bitte öffnen Sie die App in einem eigenen Fenster.',
);
const unreachableNotice = text('Der Server ist gerade nicht erreichbar. Bitte versuchen Sie es erneut.');
const unconfirmedNotice = text(
  'Der Server hat die Änderung nicht bestätigt. Bitte prüfen Sie, ob sie übernommen wurde, bevor Sie es erneut versuchen.',
);

interface Steps<Args extends unknown[], Result> {
  /** While it is invalid nothing is sent, and the user is led to the first field in error. */
  readonly form?: () => AbstractControl;
  /**
   * It only reads, or saves what can be saved again: whoever gives up waiting may tap anew. Anything else goes out once,
   * and the overlay stays until the response is there.
   */
  readonly mayRepeat?: boolean;
  /** It orders something that costs money: only a tap that was meant for the app does it. */
  readonly isCostly?: boolean;
  /** Asked first; nothing is sent without a yes. */
  readonly confirm?: NoInfer<(...args: Args) => Promise<boolean>>;
  /** Runs under the overlay. */
  readonly send: (...args: Args) => Promise<Result> | Observable<Result>;
  /** The overlay's text, where it is not the usual one. */
  readonly waiting?: string;
  /** The toast, which outlasts a page change; none without a text. */
  readonly success?: string | ((result: Result) => string | undefined);
  /**
   * Takes the result over into what is shown, also while the user is elsewhere. It awaits nothing that the user doesn't
   * see: the way back is still held.
   */
  readonly apply?: NoInfer<(result: Result, ...args: Args) => unknown>;
  /** Where it leads: only a user who is still at the place of the tap is led on. */
  readonly done?: NoInfer<(result: Result, ...args: Args) => unknown>;
  /** The toast after a refusal; without one it is the server's text, else the default one. */
  readonly failure?: Explanation;
  /**
   * The toast in its place when nobody knows whether the server has made the change. Data that load on every visit to
   * the page load anew by themselves.
   */
  readonly unconfirmed?: Explanation;
}

export type Action<Args extends unknown[] = []> = ((...args: Args) => Promise<void>) & {
  readonly isRunning: Signal<boolean>;
};

/** What goes out once is on its way. */
let isHeld = false;

/**
 * A request on a tap: send under an overlay, tell the outcome, lead on. From the tap until `done` has ended, another
 * tap does nothing, unless the user has given up waiting. It never fails in silence and never rejects for a failed
 * request. Declared as a field of a component.
 */
export function action<Args extends unknown[], Result>(steps: Steps<Args, Result>): Action<Args> {
  const overlays = inject(Overlays);
  const place = inject(UserPlace);
  const utilities = inject(Utilities);
  const events = inject(EventBus);
  const changes = inject(ServerChanges);
  const connectivity = inject(ConnectivityService);
  const { isFramed } = inject(PlatformService);
  const host = inject<ElementRef<HTMLElement>>(ElementRef, { optional: true })?.nativeElement;
  const { form, mayRepeat, isCostly, confirm, send, waiting, success, apply, done } = steps;
  const { failure = messageOf, unconfirmed } = steps;

  const running = signal(0);
  /** Set from a tap until what follows it has ended: to what `place.patience` was. */
  let busy: object | undefined;
  let last: Promise<Result> | undefined;

  async function tellFailure(error: unknown): Promise<void> {
    if (isSignedOut(error)) return;
    const isRequest = error instanceof RequestError;
    if (!isRequest) console.error(error);
    // Other work needs a network, too: following a short link, or loading a part of the app.
    const isCutOff = isRequest ? isLost(error) : connectivity.isOffline();
    const isOpen = isUnconfirmed(error);
    if (isOpen) events.publish('screen:outdated');
    const explanation = isOpen ? unconfirmed : failure;
    const message = typeof explanation === 'function' ? await explanation(error) : explanation;
    if (message === false) return;
    if (isOpen) utilities.displayOutcome(message ?? unconfirmedNotice, { duration: 10_000 });
    else utilities.displayOutcome(isCutOff ? unreachableNotice : message);
  }

  async function tell(sent: Promise<Result>, args: Args): Promise<boolean> {
    let result: Result;
    try {
      result = await sent;
    } catch (error) {
      // Of a form that was sent again meanwhile, that outcome counts.
      if (!form || sent === last) await tellFailure(error);
      return false;
    }
    const message = typeof success === 'function' ? success(result) : success;
    if (message) utilities.displayOutcome(message, { dismissOnPageChange: false });
    await apply?.(result, ...args);
    return true;
  }

  async function perform(args: Args): Promise<void> {
    let isThere = place.watch();
    try {
      if (form?.().pending) await overlays.whileLoading(() => checksOf(form()));
      if (!isThere()) return;
      if (form?.().invalid) return revealErrors(form(), host);
      if (confirm && !(await confirm(...args))) return;
    } catch (error) {
      return tellFailure(error);
    }
    isThere = place.watch();
    utilities.dismissOutcome();
    const { hide, leave } = overlays.showLoading({ message: waiting, isHeld: !mayRepeat });
    isHeld ||= !mayRepeat;
    const sent = (last = lastValueFrom(defer(() => send(...args))));
    const countBefore = changes.count();
    let next: unknown;
    try {
      await sent.catch(() => undefined);
      if (!mayRepeat) isHeld = false;
      await hide();
      if (!(await tell(sent, args))) return;
      if (isThere()) next = done?.(await sent, ...args);
      // Where the user has gone meanwhile, data can be from before the change.
      else if (changes.count() > countBefore) events.publish('screen:outdated');
    } finally {
      leave();
    }
    await next;
  }

  async function run(...args: Args): Promise<void> {
    const { patience } = place;
    if (busy === patience) return;
    if (isCostly && isFramed) return utilities.displayOutcome(framedNotice);
    if (isHeld && !mayRepeat) return utilities.displayOutcome(text('Bitte warten...'));
    if (isCostly && !isMeant())
      return utilities.displayOutcome(text('Das war etwas zu früh. Bitte tippen Sie noch einmal.'));
    busy = patience;
    running.update((count) => count + 1);
    await perform(args).finally(() => {
      running.update((count) => count - 1);
      if (busy === patience) busy = undefined;
    });
  }

  return Object.assign(run, { isRunning: computed(() => running() > 0) });
}
