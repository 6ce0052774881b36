/*
 * Draws one access key as a row with icon, name, kind and, where there is one, the end of its
 * validity. The same table that gives the icon also settles which kinds count as managed, so an
 * entry added there changes both the row and the pages that ask isManaged.
 */
import { DatePipe } from '@angular/common';
import { Component, computed, input } from '@angular/core';
import { KeyName } from '@components/key-name';
import { ColonPipe } from '@core/texts/colon-pipe';
import { TranslatePipe } from '@core/texts/translator';
import type { Authenticator } from '@models/authenticator';
import type { IconName } from '@models/icon-names';
import { toDate } from '@models/server-values';

/**
 * Partial makes the lookup of an unlisted kind undefined for the compiler too, which forces
 * callers to deal with it. The match is exact, so 'RFID' in capitals finds nothing.
 */
const icons: Readonly<Partial<Record<string, IconName>>> = { rfid: 'lm-credit-card', app: 'lm-app' };

/** Cards and app keys are the kinds that users look after themselves. */
export const isManaged = ({ type }: Authenticator) => !!icons[type];

/** An access key with its kind and validity. */
@Component({
  selector: 'key-row',
  imports: [ColonPipe, DatePipe, KeyName, TranslatePipe],
  template: `
    <div class="row">
      <span class="icon icon-{{ icon() ?? 'lm-key' }}" aria-hidden="true"></span>
      <span class="label">
        <key-name [style.font-weight]="key().disabled ? null : 'bold'" [key]="key()" />
        <small
          >{{ 'Typ' | translate | colon }}
          {{ icon() ? key().type.toUpperCase() : ('Sonstige' | translate) }}</small
        >
        @if (validUntil(); as day) {
          <small>{{ 'Gültig bis' | translate }} {{ day | date: 'dd.MM.yyyy' }}</small>
        }
      </span>
    </div>
  `,
  styleUrl: '../account.css',
  host: { style: 'display: contents' },
})
export class KeyRow {
  readonly key = input.required<Authenticator>();

  /**
   * A key of type 'rfid' gets the card icon and the label RFID; an unlisted type gives undefined,
   * and the template falls back to 'lm-key' and 'Sonstige'.
   */
  protected readonly icon = computed(() => icons[this.key().type]);
  /**
   * Without a date the row leaves out the line for the validity.
   */
  protected readonly validUntil = computed(() => toDate(this.key().validUntil));
}
