/*
 * Offers private and business use as two radio options, handing them to the radio field together
 * with a control that the parent passes in.
 */
import { Component, input } from '@angular/core';
import type { FormControl } from '@angular/forms';
import { RadioField } from '@components/forms/radio-field';
import { text } from '@core/texts/translator';
import { Usage } from '@models/session-enums';

/** Whether the account is for private use or for a business. */
@Component({
  selector: 'usage-form',
  imports: [RadioField],
  template: `<radio-field class="form-section" label="Nutzung" [options]="usages" [control]="control()" />`,
})
export class UsageFormComponent {
  /**
   * The choice lives in the parent's control, so its initial value and validators are set there.
   */
  readonly control = input.required<FormControl<Usage>>();

  protected readonly usages = [
    { value: Usage.Private, label: text('Private Nutzung') },
    { value: Usage.Business, label: text('Gewerbliche Nutzung') },
  ];
}
