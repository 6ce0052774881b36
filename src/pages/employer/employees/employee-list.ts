/*
 * Pages through an employer's people, a hundred at a time, and shows them as cards or as a table.
 * The paged list also feeds the extras object, which calls back into the page to learn which of
 * the employees still waiting should come next. That answer follows what is rendered: the table's
 * current page if there is a table, otherwise the cards that report themselves near.
 */
import { DatePipe } from '@angular/common';
import { Component, inject, signal, viewChild, viewChildren } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { InGroupsPipe } from '@components/loading/in-groups-pipe';
import { InTurn } from '@components/loading/in-turn';
import { ListOrTable, type ListView } from '@components/loading/list-or-table';
import { LoadMore } from '@components/loading/load-more';
import { LoadState } from '@components/loading/load-state';
import { PagedTable } from '@components/loading/paged-table';
import { PullToRefresh } from '@components/loading/pull-to-refresh';
import { PageHeader } from '@components/page-header';
import { DefaultValuePipe } from '@components/pipes/value-pipes';
import { EmployeeListResource } from '@core/employees/employee-list-resource';
import { PagedList } from '@core/loading/paged-list';
import { NavService } from '@core/navigation/nav-service';
import { text, TranslatePipe } from '@core/texts/translator';
import type { Employee } from '@models/employee';
import { EmployeeNamePipe } from '../employee-name-pipe';
import { LateValue } from '../late-value';
import { QuantityPipe } from '../quantity-pipe';
import { EmployeeCardComponent } from './employee-card';
import { EmployeeExtras } from './employee-extras';

/** An employer's people, with their access keys and rates. */
@Component({
  selector: 'employee-list',
  imports: [
    DatePipe,
    DefaultValuePipe,
    EmployeeCardComponent,
    EmployeeNamePipe,
    InGroupsPipe,
    InTurn,
    IonContent,
    LateValue,
    ListOrTable,
    LoadMore,
    LoadState,
    PagedTable,
    PageHeader,
    PullToRefresh,
    QuantityPipe,
    TranslatePipe,
  ],
  templateUrl: './employee-list.html',
  styleUrl: './employee-list.css',
})
export default class EmployeeListComponent {
  private readonly resource = inject(EmployeeListResource);
  private readonly nav = inject(NavService);
  private readonly cards = viewChildren(EmployeeCardComponent);
  private readonly table = viewChild<PagedTable<Employee>>(PagedTable);

  protected readonly segment = signal<ListView>('list');
  protected readonly employees = new PagedList(
    (offset, limit) => this.resource.queryEmployees(offset, limit),
    {
      limit: 100,
      failure: text('Es ist ein Fehler beim Laden der Arbeitnehmer:innen aufgetreten.'),
      onEveryVisit: true,
    },
  );
  /**
   * Has to stay below the list, since fields are initialised in order and this one takes the list
   * at once. The view queries are read only when the callback runs; before the view exists they
   * are empty and the answer is undefined.
   */
  protected readonly extras = new EmployeeExtras(this.employees, (waiting) => this.findNearest(waiting));

  protected openDetails(employee: Employee): Promise<void> {
    return this.nav.push('employee-details', { employee, extras: this.extras.of(employee) });
  }

  private findNearest(among: ReadonlySet<Employee>): Employee | undefined {
    const table = this.table();
    // A table settles the answer even if its page holds no match: undefined then means that nobody
    // waiting is on show, and the cards are not asked.
    if (table) return table.page().find((employee) => among.has(employee));
    return this.cards()
      .find((card) => among.has(card.employee()) && card.isNear())
      ?.employee();
  }
}
