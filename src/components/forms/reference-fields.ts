import { Component, inject, input } from '@angular/core';
import { NonNullableFormBuilder } from '@angular/forms';
import { TextField } from './text-field';

export const referenceFieldsForm = () =>
  inject(NonNullableFormBuilder).group({ referenceField1: '', referenceField2: '' });

/** The two free texts of an employee's record; the registration puts licence plate and cost centre there. */
@Component({
  selector: 'reference-fields',
  imports: [TextField],
  template: `
    <text-field label="Freitextfeld 1" [control]="form().controls.referenceField1" />
    <text-field label="Freitextfeld 2" [control]="form().controls.referenceField2" />
  `,
})
export class ReferenceFieldsComponent {
  readonly form = input.required<ReturnType<typeof referenceFieldsForm>>();
}
