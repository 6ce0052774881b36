import { signal } from '@angular/core';
import { RestContext } from '@models/session-enums';
import { localStore } from '../storage/local-store';

const key = 'webserviceContext';
const context = signal(localStore.getItem(key) || RestContext.DEFAULT);

/** The context of the REST API in which the user is signed in; it outlives a restart. */
export const WebserviceContext = {
  getRestContext: (): string => context(),
  setRestContext(value: RestContext): void {
    localStore.setItem(key, value);
    context.set(value);
  },
  /** For a run that has nothing to do with the stored login. */
  ignoreStored: () => context.set(RestContext.DEFAULT),
  clear(): void {
    localStore.removeItem(key);
    context.set(RestContext.DEFAULT);
  },
};
