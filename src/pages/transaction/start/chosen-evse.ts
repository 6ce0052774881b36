/*
 * Shows a charging point with its details and, outside the modular edition, a line of advice above
 * them. The file also holds what the overviews for drivers and employees share: the type of the
 * function that finds the charging point, and the message for when there is none.
 */
import { Component, computed, inject, input } from '@angular/core';
import type { Observable } from 'rxjs';
import { EvseInfoComponent } from '@components/evse-info';
import { Modular } from '@core/editions/modular';
import { text, TranslatePipe } from '@core/texts/translator';
import { ConnectorStatus } from '@models/connector-enums';
import type { EvseModel } from '@models/evse';
import { EvseTransactionHeaderComponent } from './evse-transaction-header';

/**
 * Also used by the direct input page, so an unknown id reads the same on all these ways.
 */
export const noSuchEvse = text('Es konnte kein Ladepunkt mit dieser ID gefunden werden.');

/** Loads the charging point for which the page was opened. Null when there is none. */
export type FindEvse = () => Observable<EvseModel | null>;

/** Shows the charging point that the user is about to start. */
@Component({
  selector: 'chosen-evse',
  imports: [EvseInfoComponent, EvseTransactionHeaderComponent, TranslatePipe],
  template: `
    @if (!isModular) {
      <evse-transaction-header
        icon="lm-battery-circle"
        [class.unavailable]="!evse().availableNow"
        [text]="advice()"
      />
    }
    <h2>{{ 'Ladepunkt' | translate }}</h2>
    <evse-info [evse]="evse()" />
  `,
  styles: `
    :host {
      display: block;
    }
    .unavailable {
      color: var(--status-other);
      font-size: var(--text-l);
      font-weight: 700;
    }
  `,
})
export class ChosenEvse {
  readonly evse = input.required<EvseModel>();

  protected readonly isModular = inject(Modular).isModular;
  /**
   * An unknown status is checked first, because it would otherwise pass for available or
   * unavailable. The header's unavailable style looks at availableNow alone, so it can go with
   * either of the texts for an unknown status and an unavailable point.
   */
  protected readonly advice = computed(() => {
    if (this.evse().status === ConnectorStatus.Unknown)
      return text('Der Status dieses Ladepunktes ist zurzeit unbekannt.');
    return this.evse().availableNow
      ? text(
          'Buchen Sie den Ladevorgang nach der Kontrolle Ihrer Daten. Danach übernehmen wir und Sie können sich zurücklehnen.',
        )
      : text('Diese Ladestation ist aktuell leider nicht verfügbar');
  });
}
