import { effect, untracked } from '@angular/core';
import { type AbstractControl, FormGroup } from '@angular/forms';

/**
 * Fills a form with what a loader brings, now and whenever it loads again. Fields that the user has edited stay as they
 * are. Called in a component's constructor.
 */
export function fillForm<Form extends FormGroup, Loaded>(
  form: Form,
  loader: { value(): Loaded | null | undefined },
  toValue: (loaded: Loaded) => Form['value'],
): void {
  effect(() => {
    const loaded = loader.value();
    if (loaded) untracked(() => fill(form, toValue(loaded)));
  });
}

function fill(control: AbstractControl, value: unknown): void {
  if (control instanceof FormGroup) {
    for (const [name, part] of Object.entries(value as object)) fill(control.get(name)!, part);
  } else if (!control.dirty) control.setValue(value);
}
