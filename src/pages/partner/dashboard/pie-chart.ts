/*
 * Draws one report on a canvas and repeats its figures as a definition list. Both views read the
 * same computed points, so names and colours agree between them. The canvas is hidden from screen
 * readers, which makes the list the accessible form of the chart and also its legend. The drawing
 * is rebuilt from scratch whenever the report changes.
 */
import { DecimalPipe } from '@angular/common';
import {
  afterRenderEffect,
  Component,
  computed,
  type ElementRef,
  inject,
  input,
  viewChild,
} from '@angular/core';
import { Chart } from '@components/chart';
import { DefaultValuePipe } from '@components/pipes/value-pipes';
import { TranslatePipe, Translator } from '@core/texts/translator';
import type { Report } from './dashboard-resource';

/** For points that bring no colour. */
const colors = ['#1f5fae', '#147a3d', '#d98a00', '#b3261e', '#6f4bb3', '#52605b'];

/**
 * Maps the server's chart kinds to the ones drawn here. A kind that is not a key yields undefined,
 * and the constructor then falls back to 'bar'.
 */
const chartTypes: Readonly<Record<string, 'doughnut' | 'line' | undefined>> = {
  pie: 'doughnut',
  line: 'line',
  spline: 'line',
  area: 'line',
};

/** One report as a chart of the kind that it names, and in figures. */
@Component({
  selector: 'pie-chart',
  imports: [DecimalPipe, DefaultValuePipe, TranslatePipe],
  template: `
    <h2>{{ data().name | translate }}</h2>
    <div class="chart" aria-hidden="true"><canvas #canvas></canvas></div>
    <dl>
      @for (point of points(); track $index) {
        <div>
          <dt [style.--color]="point.color">{{ point.name }}</dt>
          <dd>{{ point.y | number | defaultValue }}</dd>
        </div>
      }
    </dl>
  `,
  styleUrl: './pie-chart.css',
})
export class PieChartComponent {
  readonly data = input.required<Report>();

  private readonly canvas = viewChild.required<ElementRef<HTMLCanvasElement>>('canvas');
  private readonly translator = inject(Translator);

  /**
   * Names are translated here, once for chart and list. An empty colour counts as missing, and the
   * palette repeats: with six colours, the seventh point has `at` 6, and 6 % 6 = 0 gives it the
   * first one again. A null `y` is passed on as it is.
   */
  protected readonly points = computed(() =>
    this.data().data.map(({ name, y, color }, at) => ({
      name: this.translator.translate(name),
      y,
      color: color || colors[at % colors.length],
    })),
  );

  constructor() {
    // Runs after rendering because the canvas must be in the DOM, and again whenever the points,
    // the report or the canvas change.
    afterRenderEffect((onCleanup) => {
      const points = this.points();
      const chart = new Chart(this.canvas().nativeElement, {
        type: chartTypes[this.data().type] ?? 'bar',
        data: {
          labels: points.map(({ name }) => name),
          datasets: [{ data: points.map(({ y }) => y), backgroundColor: points.map(({ color }) => color) }],
        },
        options: { animation: false, maintainAspectRatio: false, plugins: { legend: { display: false } } },
      });
      // A canvas can carry only one chart at a time, so the old one has to go before the effect
      // draws again. The cleanup also runs when the component is destroyed.
      onCleanup(() => chart.destroy());
    });
  }
}
