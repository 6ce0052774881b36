import { effect, inject, signal, untracked } from '@angular/core';
import { EmployeeListResource } from '@core/employees/employee-list-resource';
import type { PagedList } from '@core/loading/paged-list';
import { pageIsShown } from '@core/navigation/page-visits';
import { isLost } from '@core/rest/request-error';
import type { Authenticator } from '@models/authenticator';
import type { Employee } from '@models/employee';
import { toDay } from '@models/server-values';
import {
  catchError,
  forkJoin,
  map,
  type Observable,
  of,
  retry,
  Subscription,
  takeLast,
  tap,
  throwError,
  timer,
} from 'rxjs';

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
const retryAfter = 5000; // ms
const nothingYet: Extras = {};

/** While the server can't be reached, the next employees would fail, too: they wait behind this one. */
const untilThereIsAServer = <T>(request: Observable<T>) =>
  request.pipe(
    retry({ delay: (error: Error) => (isLost(error) ? timer(retryAfter) : throwError(() => error)) }),
  );

/**
 * Loads the extras of a list's employees, a few at a time and those on screen first. It stops when another page comes
 * to the top, which then has all connections. What is known stays through a reload, until newer has come, unless the
 * user has changed something.
 */
export class EmployeeExtras {
  private readonly resource = inject(EmployeeListResource);
  private readonly list: Pick<PagedList<Employee>, 'items' | 'isLoading' | 'isOutdated' | 'hasFailed'>;
  private readonly findNearest: (among: ReadonlySet<Employee>) => Employee | undefined;

  private readonly known = signal<Readonly<Record<string, Extras | undefined>>>({});
  /** A reload brings new records. */
  private done = new WeakSet<Employee>();
  private readonly running = new Map<Employee, Subscription>();
  private employees: readonly Employee[] = [];

  constructor(
    list: EmployeeExtras['list'],
    findNearest: (among: ReadonlySet<Employee>) => Employee | undefined,
  ) {
    this.list = list;
    this.findNearest = findNearest;
    const isShown = pageIsShown();
    effect(() => {
      if (list.isOutdated()) {
        this.known.set({});
        this.done = new WeakSet();
      }
      this.employees = isShown() && !list.isLoading() ? list.items() : [];
      untracked(() => this.goOn());
    });
  }

  of({ id }: Employee): Extras {
    return this.known()[id] ?? nothingYet;
  }

  /** Requests that are under way go on while the list grows. */
  private goOn(): void {
    for (const [employee, request] of this.running) {
      if (this.employees.includes(employee)) continue;
      request.unsubscribe();
      this.running.delete(employee);
    }
    while (this.running.size < employeesAtOnce) {
      const waiting = new Set(
        this.employees.filter((employee) => !this.done.has(employee) && !this.running.has(employee)),
      );
      const next = this.findNearest(waiting) ?? [...waiting][0];
      if (!next) return;
      // Noted before it begins: where there is nothing to request, it ends at once.
      const request = new Subscription();
      this.running.set(next, request);
      request.add(this.load(next).subscribe());
    }
  }

  private load(employee: Employee) {
    const { authenticators, rates } = requestsFor(employee, this.resource);
    // A list that has failed shows what is kept of its employees, too, and loads again later.
    const keep = <Part extends keyof Extras>(part: Part, request: Observable<Extras[Part]>) =>
      (this.list.hasFailed() ? request : request.pipe(takeLast(1), untilThereIsAServer)).pipe(
        catchError(() => of(this.of(employee)[part] ?? null)),
        tap((value) =>
          this.known.update((all) => ({ ...all, [employee.id]: { ...all[employee.id], [part]: value } })),
        ),
      );
    return forkJoin([keep('authenticators', authenticators), keep('rates', rates)]).pipe(
      tap(() => {
        this.done.add(employee);
        this.running.delete(employee);
        this.goOn();
      }),
    );
  }
}
