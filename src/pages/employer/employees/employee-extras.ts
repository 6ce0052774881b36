import { effect, inject, signal, untracked } from '@angular/core';
import { EmployeeListResource } from '@core/employees/employee-list-resource';
import type { PagedList } from '@core/loading/paged-list';
import { pageIsShown } from '@core/navigation/page-visits';
import type { Authenticator } from '@models/authenticator';
import type { Employee } from '@models/employee';
import { toDay } from '@models/server-values';
import { catchError, forkJoin, map, mergeMap, type Observable, of, range, tap } from 'rxjs';

export interface Rates {
  readonly reimbursementValue: number | null;
  readonly defaultReimbursementValue: number | null;
  readonly subunit: string;
}

/** What a list of employees does not tell. A part is undefined while it is on its way, null when it has failed. */
export interface Extras {
  readonly authenticators?: readonly Authenticator[] | null;
  readonly rates?: Rates | null;
}

/** The request for each part, as it is today. */
export function requestsFor({ uuid }: Employee, resource: EmployeeListResource) {
  const today = toDay();
  return {
    authenticators: resource.queryEmployeeAuthenticator(uuid, today),
    rates: resource.queryEmployeeReimbusementValues(uuid, today).pipe(
      map(({ records, defaultReimbursementValue, subunit }): Rates => {
        const own = records.findLast(({ uuidEmployee }) => uuidEmployee === uuid);
        const reimbursementValue = own && !own.isNone ? own.reimbursementValue : null;
        return { reimbursementValue, defaultReimbursementValue, subunit };
      }),
    ),
  };
}

/** Two requests each. A browser has six connections to a server, and the next batch must not wait for one. */
const employeesAtOnce = 2;
const nothingYet: Extras = {};

/**
 * Loads the extras of a list's employees, a few at a time and those on screen first. It stops when another page comes
 * to the top, which then has all connections. What is known stays through a reload, until newer has come.
 */
export class EmployeeExtras {
  private readonly resource = inject(EmployeeListResource);
  private readonly known = signal<Readonly<Record<string, Extras | undefined>>>({});
  /** A reload brings new records. */
  private readonly done = new WeakSet<Employee>();

  constructor(
    list: Pick<PagedList<Employee>, 'items' | 'isLoading'>,
    findNearest: (among: ReadonlySet<Employee>) => Employee | undefined,
  ) {
    const isShown = pageIsShown();
    effect((onCleanup) => {
      if (!isShown() || list.isLoading()) return;
      const waiting = new Set(list.items().filter((employee) => !this.done.has(employee)));
      const takeNext = () => {
        const next = findNearest(waiting) ?? [...waiting][0];
        waiting.delete(next);
        return next;
      };
      const turns = range(0, waiting.size).pipe(mergeMap(() => this.load(takeNext()), employeesAtOnce));
      const running = untracked(() => turns.subscribe());
      onCleanup(() => running.unsubscribe());
    });
  }

  of({ id }: Employee): Extras {
    return this.known()[id] ?? nothingYet;
  }

  private load(employee: Employee) {
    const { authenticators, rates } = requestsFor(employee, this.resource);
    const keep = <Part extends keyof Extras>(part: Part, request: Observable<Extras[Part]>) =>
      request.pipe(
        catchError(() => of(this.of(employee)[part] ?? null)),
        tap((value) =>
          this.known.update((all) => ({ ...all, [employee.id]: { ...all[employee.id], [part]: value } })),
        ),
      );
    return forkJoin([keep('authenticators', authenticators), keep('rates', rates)]).pipe(
      tap(() => this.done.add(employee)),
    );
  }
}
