import type { Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import type { AbstractControl } from '@angular/forms';
import { map } from 'rxjs';

/** Whether a form can be sent, as a signal that follows every change of its fields. */
export const validityOf = (form: AbstractControl): Signal<boolean> =>
  toSignal(form.events.pipe(map(() => form.valid)), { initialValue: form.valid });
