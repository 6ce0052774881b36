import { ElementRef, inject } from '@angular/core';
import type { AbstractControl } from '@angular/forms';
import { revealErrors } from '@core/forms/reveal-errors';
import { Overlays } from '@core/overlays/overlays';
import type { SummaryGroup } from './summaries';

/** The `confirm` of a registration's action: shows the summary, and says whether to send. */
export function review(
  form: () => AbstractControl,
  summarise: () => readonly SummaryGroup[],
): () => Promise<boolean> {
  const overlays = inject(Overlays);
  const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  return async () => {
    const result = await overlays.openModal('review-register-data', { groups: summarise() });
    // The server's verdict on the password can have come meanwhile.
    if (!form().valid) revealErrors(form(), host);
    return !!result?.submit && form().valid;
  };
}
