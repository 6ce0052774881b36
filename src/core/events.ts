import { Injectable } from '@angular/core';
import type { ClientEntry } from '@models/client-edition';

/** App-wide events and what they carry. */
interface AppEvents {
  'client:setActiveClient': ClientEntry;
  'dataprivacy:accepted': undefined;
  'introductionWizard:finished': undefined;
  /** Whether the map shows the traffic. */
  'map:traffic': boolean;
  /** A change was made that the page does not know of, or may have been: what is on screen has to load anew. */
  'screen:outdated': undefined;
  /** The server no longer knows the login. */
  'user:unauthorized': undefined;
  /** Whatever is held in memory for the user has to go: at a sign-out, and before a sign-in. */
  'user:cleared': undefined;
}

type Listener<E extends keyof AppEvents> = (payload: AppEvents[E]) => void;

/** Calls its listeners at once, in the order in which they came; an event that nobody hears is gone. */
@Injectable({ providedIn: 'root' })
export class EventBus {
  private readonly listeners = new Map<keyof AppEvents, Listener<never>[]>();

  /** The returned function ends it. */
  subscribe<E extends keyof AppEvents>(event: E, listener: Listener<E>): () => void {
    const listeners = () => this.listeners.get(event) ?? [];
    this.listeners.set(event, [...listeners(), listener]);
    return () =>
      this.listeners.set(
        event,
        listeners().filter((other) => other !== listener),
      );
  }

  publish<E extends keyof AppEvents>(
    event: E,
    ...[payload]: undefined extends AppEvents[E] ? [payload?: AppEvents[E]] : [payload: AppEvents[E]]
  ): void {
    for (const listener of this.listeners.get(event) ?? [])
      (listener as Listener<E>)(payload as AppEvents[E]);
  }
}
