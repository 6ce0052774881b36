/*
 * Draws the readings of a session on a canvas with Chart.js, energy on the left axis and power on
 * the right. The chart is created once, after the first render, and later readings only replace
 * its data. toData translates the readings into labels and two datasets, while draw sets up the
 * axes to which these datasets refer by name.
 */
import { formatDate } from '@angular/common';
import {
  afterRenderEffect,
  Component,
  DestroyRef,
  type ElementRef,
  inject,
  input,
  LOCALE_ID,
  viewChild,
} from '@angular/core';
import { Chart } from '@components/chart';
import { text, Translator } from '@core/texts/translator';
import type { TransactionReading } from '@models/transaction';

/**
 * Keeps two decimals: 12.3456 becomes 1234.56, is rounded to 1235 and gives 12.35.
 */
const round = (value: number) => Math.round(value * 100) / 100;

/** Power as columns and energy as a line, over the time of the readings. */
@Component({
  selector: 'readings-chart',
  template: `<canvas #canvas></canvas>`,
  styles: `
    :host {
      display: block;
      position: relative;
      height: 300px;
      padding: var(--space-s);
      border-radius: var(--radius-m);
      background: #f9f9f9;
    }
  `,
  // The same readings stand in the table.
  host: { 'aria-hidden': 'true' },
})
export class ReadingsChart {
  readonly readings = input.required<readonly TransactionReading[]>();

  private readonly canvas = viewChild.required<ElementRef<HTMLCanvasElement>>('canvas');
  private readonly translator = inject(Translator);
  private readonly locale = inject(LOCALE_ID);

  constructor() {
    let chart: Chart<'bar' | 'line'> | undefined;
    // The canvas exists only after rendering, so the chart can't be created in the constructor
    // itself. The effect runs again when the readings change, because toData reads that signal.
    afterRenderEffect(() => {
      const data = this.toData();
      // Later runs keep the existing chart, since Chart.js refuses a second one on a canvas that
      // is still in use.
      chart ??= this.draw();
      chart.data = data;
      chart.update();
    });
    // Frees the canvas and the listeners of the chart. There is no chart yet if the component goes
    // before its first render.
    inject(DestroyRef).onDestroy(() => chart?.destroy());
  }

  /**
   * Labels and both data lists are made from the same array in the same order, so one index means
   * one reading throughout; the shared tooltip depends on that. The line stands first because
   * Chart.js draws earlier datasets on top, and the columns would otherwise cover it.
   */
  private toData() {
    const readings = this.readings();
    return {
      labels: readings.map(({ createdAt }) => formatDate(createdAt, 'HH:mm', this.locale)),
      datasets: [
        {
          type: 'line' as const,
          label: this.translator.translate(text('Energiemenge in kWh')),
          data: readings.map(({ energiemenge }) => round(energiemenge)),
          yAxisID: 'energy',
          borderColor: '#0b6394',
          backgroundColor: '#0b6394',
          borderWidth: 4,
          pointRadius: 0,
          cubicInterpolationMode: 'monotone' as const,
        },
        {
          type: 'bar' as const,
          label: this.translator.translate(text('Ladeleistung in kW')),
          data: readings.map(({ leistung }) => round(leistung)),
          yAxisID: 'power',
          backgroundColor: '#addbb7',
        },
      ],
    };
  }

  private draw(): Chart<'bar' | 'line'> {
    // Builds a value axis that starts at zero and writes its unit behind each tick, so 20 on the
    // energy axis reads 20 kWh.
    const axis = (title: string, unit: string, position: 'left' | 'right') => ({
      position,
      beginAtZero: true,
      title: { display: true, text: this.translator.translate(title) },
      ticks: { callback: (value: string | number) => `${Number(value).toLocaleString(this.locale)} ${unit}` },
    });
    // Starts without data, which the effect sets right afterwards. The scale names energy and
    // power must equal the yAxisID values in toData. Without maintainAspectRatio: false the chart
    // would not keep to the fixed height of its host.
    return new Chart<'bar' | 'line'>(this.canvas().nativeElement, {
      type: 'bar',
      data: { datasets: [] },
      options: {
        animation: false,
        maintainAspectRatio: false,
        locale: this.locale,
        interaction: { mode: 'index', intersect: false },
        plugins: { legend: { position: 'bottom' } },
        scales: {
          x: {
            grid: { display: false },
            ticks: { maxRotation: 0 },
            title: { display: true, text: this.translator.translate(text('Zeitpunkt')) },
          },
          energy: axis(text('Energiemenge'), 'kWh', 'left'),
          power: { ...axis(text('Ladeleistung'), 'kW', 'right'), grid: { display: false } },
        },
      },
    });
  }
}
