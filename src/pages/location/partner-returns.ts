import { inject } from '@angular/core';
import { toObservable } from '@angular/core/rxjs-interop';
import { EMPTY, filter, type Observable, skip } from 'rxjs';
import { ClientResource } from '@core/editions/client-resource';
import { pageIsShown } from '@core/navigation/page-visits';

/** Fires when a site partner comes back to the page, and may have added or changed a location meanwhile. */
export function partnerReturns(): Observable<unknown> {
  if (!inject(ClientResource).isPartnerApp()) return EMPTY;
  return toObservable(pageIsShown()).pipe(filter(Boolean), skip(1));
}
