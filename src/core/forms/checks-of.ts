import type { AbstractControl } from '@angular/forms';
import { firstValueFrom } from 'rxjs';

/** Resolves once no check of the form runs any more: one can lead to the next. */
export async function checksOf(form: AbstractControl): Promise<void> {
  while (form.pending) await firstValueFrom(form.statusChanges);
}
