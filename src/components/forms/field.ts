import { booleanAttribute, Directive, input } from '@angular/core';
import type { FormControl } from '@angular/forms';
import { followControl } from '@core/forms/follow-control';
import { FormValidators } from '@core/forms/form-validators';
import type { TextParameters } from '@core/texts/translator';

let count = 0;

/**
 * What all fields of a form have. They are the browser's own elements, which autofill, password managers and the
 * phone's pickers know best.
 */
@Directive({ host: { class: 'field' } })
export abstract class Field<Value> {
  readonly control = input.required<FormControl<Value> | FormControl<Value | null>>();
  /** A German source text, which the edition may word differently. */
  readonly label = input('');
  /** Marks the field. What it demands is up to the control's validators. */
  readonly required = input(false, { transform: booleanAttribute });
  /** Values for names in its message. */
  readonly translateParameters = input<TextParameters>();

  protected readonly id = `field-${count++}`;
  protected readonly messageId = `${this.id}-message`;
  protected readonly isWrong = followControl(this.control, (control) => FormValidators.isWrong(control));
}

/** A choice of a select or a radio group; `label` is a source text, or a name that stays as it is. */
export interface Option<Value> {
  readonly value: Value;
  readonly label: string;
}
