/*
 * Shows a partner's device states as a row of pie charts. The loader calls the dashboard resource,
 * which resolves with one list of reports for charging points and controllers together, and the
 * template draws a card for each. Loading, failure and emptiness are left to the load-state
 * element, which follows the same loader, so the loop below it simply has nothing to draw until a
 * value arrives.
 */
import { Component, inject } from '@angular/core';
import { LoadState } from '@components/loading/load-state';
import { PageHeader } from '@components/page-header';
import { Loader } from '@core/loading/loader';
import { text } from '@core/texts/translator';
import { IonContent } from '@ionic/angular/ion-content';
import { DashboardResource } from './dashboard-resource';
import { PieChartComponent } from './pie-chart';

/** How a site partner's charging points and controllers are doing. */
@Component({
  selector: 'dashboard',
  imports: [IonContent, LoadState, PageHeader, PieChartComponent],
  template: `
    <page-header heading="Dashboard" />
    <ion-content class="ground">
      <load-state
        emptyText="Für diesen Bereich liegen keine Daten vor"
        emptyIcon="lm-display"
        [of]="charts"
        [isEmpty]="charts.value()?.length === 0"
      />
      <div class="cards charts">
        @for (report of charts.value(); track $index) {
          <pie-chart class="card" [data]="report" />
        }
      </div>
    </ion-content>
  `,
  styles: `
    .charts {
      grid-template-columns: repeat(auto-fit, minmax(min(8rem, 100%), 1fr));
      align-items: start;
      gap: clamp(var(--space-s), 2vw, var(--space-m));
    }
    @media (576px <= width < 768px) {
      .charts {
        grid-template-columns: minmax(0, 1fr);
      }
    }
  `,
})
export default class DashboardComponent {
  /**
   * Kept as a field because the loader's callback reads it at each load, long after construction.
   */
  private readonly dashboardResource = inject(DashboardResource);

  /**
   * The value is undefined until the first load succeeds, and `undefined === 0` is false, so the
   * empty text appears for a loaded, empty list but not before one.
   */
  protected readonly charts = new Loader(() => this.dashboardResource.getDashboardData(), {
    onEveryVisit: true,
    afterAbsence: true,
    failure: text('Beim Aufruf der Daten ist ein Fehler aufgetreten.'),
  });
}
