import { computed, type Signal } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import type { AbstractControl } from '@angular/forms';
import { switchMap } from 'rxjs';

/** Something about a control or a form, as a signal that follows its value, its status and whether it was touched. */
export function followControl<C extends AbstractControl, T>(
  control: () => C,
  read: (control: C) => T,
): Signal<T> {
  const current = computed(control);
  const event = toSignal(toObservable(current).pipe(switchMap(({ events }) => events)));
  return computed(() => {
    event();
    return read(current());
  });
}
