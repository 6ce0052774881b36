import { computed, ElementRef, inject, type Signal, signal } from '@angular/core';
import type { AbstractControl } from '@angular/forms';
import { defer, lastValueFrom, type Observable } from 'rxjs';
import { revealErrors } from '../forms/reveal-errors';
import { EventBus } from '../events';
import { UserPlace } from '../navigation/user-place';
import { ConnectivityService } from '../platform/connectivity-service';
import { PlatformService } from '../platform/platform-service';
import { ServerChanges } from '../rest/server-changes';
import { isLost, isSignedOut, isUnconfirmed, messageOf, RequestError } from '../rest/request-error';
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
  /** It orders something that costs money: no tap in somebody else's page may do that, and nobody does it twice. */
  readonly isCostly?: boolean;
  /** Asked first; nothing is sent without a yes. */
  readonly confirm?: NoInfer<(...args: Args) => Promise<boolean>>;
  /** Runs under the overlay. */
  readonly send: (...args: Args) => Promise<Result> | Observable<Result>;
  /** The overlay's text, where it is not the usual one. */
  readonly waiting?: string;
  /** The toast, which outlasts a page change; none without a text. */
  readonly success?: string | ((result: Result) => string | undefined);
  /** Takes the result over into what is shown, also while the user is elsewhere. */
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

/** A request that is under way. */
interface Order<Result> {
  readonly subject: readonly unknown[];
  readonly result: Promise<Result>;
  /** Whether it has worked, once the user knows. */
  told?: Promise<boolean>;
}

/** Something that costs money is being ordered. */
let isOrdering = false;

/**
 * A request on a tap: send under an overlay, tell the outcome, lead on. From the tap until `done` has ended, another
 * tap does nothing. Whoever gives up waiting may tap again: the same order is not sent twice, but waited for again. It
 * never fails in silence and never rejects for a failed request. Declared as a field of a component.
 */
export function action<Args extends unknown[], Result>(steps: Steps<Args, Result>): Action<Args> {
  const overlays = inject(Overlays);
  const place = inject(UserPlace);
  const changes = inject(ServerChanges).count;
  const utilities = inject(Utilities);
  const events = inject(EventBus);
  const connectivity = inject(ConnectivityService);
  const { isFramed } = inject(PlatformService);
  const host = inject<ElementRef<HTMLElement>>(ElementRef, { optional: true })?.nativeElement;
  const { form, isCostly, confirm, send, waiting, success, apply, done } = steps;
  const { failure = messageOf, unconfirmed } = steps;

  const running = signal(0);
  const orders = new Set<Order<Result>>();
  /** Set from a tap until what follows it has ended: to what `place.patience` was. */
  let busy: object | undefined;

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

  /** Sends, unless the same is under way already. */
  function request(args: Args): Order<Result> {
    const subject = [JSON.stringify(form?.().value), ...args];
    const same = [...orders].find((order) => order.subject.every((part, at) => part === subject[at]));
    if (same) return same;
    const own: Order<Result> = { subject, result: lastValueFrom(defer(() => send(...args))) };
    const end = () => {
      orders.delete(own);
      if (isCostly) isOrdering = false;
    };
    if (isCostly) isOrdering = true;
    orders.add(own);
    own.result.then(end, end);
    return own;
  }

  async function tell(sent: Promise<Result>, args: Args): Promise<boolean> {
    let result: Result;
    try {
      result = await sent;
    } catch (error) {
      await tellFailure(error);
      return false;
    }
    const message = typeof success === 'function' ? success(result) : success;
    if (message) utilities.displayOutcome(message, { dismissOnPageChange: false });
    await apply?.(result, ...args);
    return true;
  }

  async function perform(args: Args): Promise<void> {
    try {
      if (confirm && !(await confirm(...args))) return;
    } catch (error) {
      return tellFailure(error);
    }
    const isWaiting = place.watch();
    const [here, changesBefore] = [place.top(), changes()];
    utilities.dismissOutcome();
    const own = request(args);
    await overlays.whileLoading(() => own.result.catch(() => undefined), waiting, isCostly);
    const hasWorked = await (own.told ??= tell(own.result, args));
    // Whoever has given up waiting for a change, and not left, is led on all the same.
    const isLedOn = isWaiting() || (changes() > changesBefore && here === place.top());
    if (hasWorked && isLedOn) await done?.(await own.result, ...args);
  }

  async function run(...args: Args): Promise<void> {
    const { patience } = place;
    if (busy === patience) return;
    if (isCostly && isFramed) return utilities.displayOutcome(framedNotice);
    if (isCostly && isOrdering) return utilities.displayOutcome(text('Bitte warten...'));
    if (form && !form().valid) return revealErrors(form(), host);
    busy = patience;
    running.update((count) => count + 1);
    await perform(args).finally(() => {
      running.update((count) => count - 1);
      if (busy === patience) busy = undefined;
    });
  }

  return Object.assign(run, { isRunning: computed(() => running() > 0) });
}
