/*
 * Builds a form group with one optional or required number and shows its field while the group is
 * enabled. The edition's resource decides whether it is enabled, required and how it has to look.
 * The parent creates the group with `externalIdForm`, in an injection context, and passes it to
 * the component.
 */
import { Component, inject, input } from '@angular/core';
import { NonNullableFormBuilder, Validators } from '@angular/forms';
import { ClientResource } from '@core/editions/client-resource';
import { followControl } from '@core/forms/follow-control';
import { FormValidators } from '@core/forms/form-validators';
import { text } from '@core/texts/translator';
import { TextField } from './text-field';

/** Disabled, it shows nothing and constrains nothing; so it is in editions that don't ask for the number. */
export function externalIdForm() {
  const clientResource = inject(ClientResource);
  const isRequired = clientResource.getExternalIdRequired();
  const fitsEdition = FormValidators.externalIdValidator(clientResource.getExternalIdRegEx(), isRequired);
  // A group whose controls are all disabled is disabled itself, so this one flag also switches off
  // the group that `isShown` follows.
  return inject(NonNullableFormBuilder).group({
    externalId: [
      { value: '', disabled: !clientResource.getEnableExternalId() },
      isRequired ? [Validators.required, fitsEdition] : fitsEdition,
    ],
  });
}

/** The number under which the edition's operator knows the customer already. */
@Component({
  selector: 'external-id-form',
  imports: [TextField],
  template: `
    @if (isShown()) {
      <text-field
        autocapitalize="none"
        [label]="brandName"
        [required]="isRequired"
        [control]="form().controls.externalId"
      />
    }
  `,
})
export class ExternalIdFormComponent {
  readonly form = input.required<ReturnType<typeof externalIdForm>>();

  private readonly clientResource = inject(ClientResource);

  /**
   * With `||` an empty brand name falls back to the general label too, just as a missing client
   * does.
   */
  protected readonly brandName = this.clientResource.getActiveClient()?.brandName || text('Kundennummer');
  protected readonly isRequired = this.clientResource.getExternalIdRequired();
  protected readonly isShown = followControl(this.form, ({ enabled }) => enabled);
}
