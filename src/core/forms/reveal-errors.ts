import { type AbstractControl, FormGroup } from '@angular/forms';

/** Shows what is wrong in a form or a field, also where nobody has typed yet. The rest doesn't count as typed. */
export function showErrors(control: AbstractControl): void {
  if (control instanceof FormGroup) Object.values(control.controls).forEach(showErrors);
  else if (control.invalid) {
    control.markAsTouched();
    control.markAsDirty();
  }
}

/** Shows every message of a form at once, and leads to the first field in error within the element. */
export function revealErrors(form: AbstractControl, element?: HTMLElement): void {
  showErrors(form);
  const fields = element?.querySelectorAll<HTMLElement>(':is(input, select, textarea).ng-invalid') ?? [];
  const first = [...fields].find((field) => field.offsetParent);
  first?.focus({ preventScroll: true });
  first?.scrollIntoView({ block: 'center' });
}
