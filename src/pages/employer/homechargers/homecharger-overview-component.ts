/*
 * Lists home chargers page by page, as cards or as a table depending on the chosen segment. The
 * paged list calls the resource with an offset and a limit and holds what came back, and opening
 * an entry passes that same record on, so the details page need not fetch the charger again.
 */
import { DatePipe } from '@angular/common';
import { Component, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { ListOrTable, type ListView } from '@components/loading/list-or-table';
import { LoadMore } from '@components/loading/load-more';
import { LoadState } from '@components/loading/load-state';
import { PagedTable } from '@components/loading/paged-table';
import { PullToRefresh } from '@components/loading/pull-to-refresh';
import { PageHeader } from '@components/page-header';
import { DefaultValuePipe } from '@components/pipes/value-pipes';
import { RecordCard } from '@components/record-card';
import { PagedList } from '@core/loading/paged-list';
import { NavService } from '@core/navigation/nav-service';
import { UserResource } from '@core/session/user-resource';
import { text, TranslatePipe } from '@core/texts/translator';
import type { Homecharger } from '@models/homecharger';
import { HomechargerOverviewResource } from './homecharger-overview-resource';

/** An employee's own home chargers, or those of all of an employer's people: the server decides. */
@Component({
  selector: 'homecharger-overview-component',
  imports: [
    DatePipe,
    DefaultValuePipe,
    IonContent,
    ListOrTable,
    LoadMore,
    LoadState,
    PagedTable,
    PageHeader,
    PullToRefresh,
    RecordCard,
    TranslatePipe,
  ],
  templateUrl: './homecharger-overview-component.html',
})
export default class HomechargerOverviewComponent {
  private readonly resource = inject(HomechargerOverviewResource);
  private readonly nav = inject(NavService);
  /**
   * Protected, unlike the other two services, because a template can't reach private members.
   */
  protected readonly userResource = inject(UserResource);

  protected readonly segment = signal<ListView>('list');
  /**
   * With full pages the totals loaded are 11, 21 and 31, against 10, 20 and 30 rows shown. The one
   * row ahead is what tells the table that another page exists; with a first limit of 10 it could
   * not tell a full last page from one with more to come.
   */
  protected readonly homechargers = new PagedList(
    (offset, limit) => this.resource.queryCachedHomechargers(offset, limit),
    {
      // Always one more than the table has shown, which then offers the next page.
      limit: 11,
      nextLimit: 10,
      failure: text('Es ist ein Fehler beim Laden der Homecharger aufgetreten'),
      onEveryVisit: true,
    },
  );

  protected openDetails(homecharger: Homecharger): Promise<void> {
    return this.nav.push('homecharger-details', { homecharger });
  }
}
