import { ElementRef, inject, type Signal, signal } from '@angular/core';
import type { AbstractControl } from '@angular/forms';
import { from, lastValueFrom, type Observable } from 'rxjs';
import { revealErrors } from '../forms/reveal-errors';
import { EventBus } from '../events';
import { ConnectivityService } from '../platform/connectivity-service';
import { PlatformService } from '../platform/platform-service';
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
  /** It orders something that costs money, which a tap in somebody else's page must not do. */
  readonly isCostly?: boolean;
  /** Asked first; nothing is sent without a yes. */
  readonly confirm?: NoInfer<(...args: Args) => Promise<boolean>>;
  /** Runs under the overlay. */
  readonly send: (...args: Args) => Promise<Result> | Observable<Result>;
  /** The overlay's text, where it is not the usual one. */
  readonly waiting?: string;
  /** The toast, which outlasts a page change; none without a text. */
  readonly success?: string | ((result: Result) => string | undefined);
  /** What follows once the overlay is gone. */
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

/**
 * A request on a tap: overlay, send, close, tell the outcome. From the tap until `done` has ended, another tap does
 * nothing. It never fails in silence and never rejects for a failed request. Declared as a field of a component.
 */
export function action<Args extends unknown[], Result>(steps: Steps<Args, Result>): Action<Args> {
  const overlays = inject(Overlays);
  const utilities = inject(Utilities);
  const events = inject(EventBus);
  const connectivity = inject(ConnectivityService);
  const { isFramed } = inject(PlatformService);
  const host = inject<ElementRef<HTMLElement>>(ElementRef, { optional: true })?.nativeElement;
  const { form, isCostly, confirm, send, waiting, success, done } = steps;
  const { failure = messageOf, unconfirmed } = steps;
  const isRunning = signal(false);

  async function tellFailure(error: unknown): Promise<void> {
    if (isSignedOut(error)) return;
    const isRequest = error instanceof RequestError;
    if (!isRequest) console.error(error);
    // A link from a sticker and a part of the app need a network, too.
    const isCutOff = isRequest ? isLost(error) : connectivity.isOffline();
    const isOpen = isUnconfirmed(error);
    if (isOpen) events.publish('screen:outdated');
    const explanation = isOpen ? unconfirmed : failure;
    const message = typeof explanation === 'function' ? await explanation(error) : explanation;
    if (message === false) return;
    if (isOpen) utilities.displayOutcome(message ?? unconfirmedNotice, { duration: 10_000 });
    else utilities.displayOutcome(isCutOff ? unreachableNotice : message);
  }

  async function perform(args: Args): Promise<void> {
    let result: Result;
    try {
      if (confirm && !(await confirm(...args))) return;
      utilities.dismissOutcome();
      result = await overlays.whileLoading(() => lastValueFrom(from(send(...args))), waiting);
    } catch (error) {
      return tellFailure(error);
    }
    const message = typeof success === 'function' ? success(result) : success;
    if (message) utilities.displayOutcome(message, { dismissOnPageChange: false });
    await done?.(result, ...args);
  }

  async function run(...args: Args): Promise<void> {
    if (isRunning()) return;
    if (isCostly && isFramed) return utilities.displayOutcome(framedNotice);
    if (form && !form().valid) return revealErrors(form(), host);
    isRunning.set(true);
    await perform(args).finally(() => isRunning.set(false));
  }

  return Object.assign(run, { isRunning: isRunning.asReadonly() });
}
