import type { AbstractControl } from '@angular/forms';

interface Form<Value> {
  readonly controls: { readonly [Name in keyof Value]: AbstractControl<Value[Name]> };
}

/** The values of the fields that the user has edited. */
export const editedIn = <Value extends object>({ controls }: Form<Value>) =>
  Object.fromEntries(
    Object.entries<AbstractControl<unknown>>(controls).flatMap(([name, { dirty, value }]) =>
      dirty ? [[name, value]] : [],
    ),
  ) as Partial<Value>;
