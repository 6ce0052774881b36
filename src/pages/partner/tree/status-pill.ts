/*
 * Shows a device's state as a coloured label. Colour and wording are worked out separately from
 * the same input: toneOf picks the style class, while the label is looked up among the connector
 * states first and the device words second.
 */
import { Component, computed, input } from '@angular/core';
import { text, TranslatePipe } from '@core/texts/translator';
import { ConnectorStatus } from '@models/connector-enums';
import { toConnectorStatus, toneOf } from './device-status';

/** What controllers and stations say beside the states of a connector. */
const deviceStatuses: Readonly<Record<string, string>> = {
  active: text('Aktiv'),
  defect: ConnectorStatus.Faulted,
  in_planning: ConnectorStatus.Planned,
  offline: text('Offline'),
  online: text('Online'),
  out_of_order: ConnectorStatus.OutOfOrder,
  under_construction: text('Im Bau'),
};

/** The state of a device in a word, on its colour. */
@Component({
  selector: 'status-pill',
  imports: [TranslatePipe],
  template: `<span class="tone {{ tone() }}">{{ label() | translate }}</span>`,
  styleUrl: './tones.css',
  styles: `
    span {
      display: inline-block;
      padding: 2px 10px;
      border-radius: 1em;
      font-size: var(--text-s);
      font-weight: 600;
      line-height: 1.3;
    }
  `,
})
export class StatusPillComponent {
  readonly status = input<string | null>();

  protected readonly tone = computed(() => toneOf(this.status()));
  protected readonly label = computed(() => {
    // Null, undefined and an empty text are all labelled as unknown. The device words have
    // lower-case keys, hence the conversion; a word found in neither place goes to the translation
    // as it came.
    const status = this.status() || ConnectorStatus.Unknown;
    return toConnectorStatus(status) ?? deviceStatuses[status.toLowerCase()] ?? status;
  });
}
