import { inject, Injectable, Pipe, type PipeTransform } from '@angular/core';
import { ClientResource } from '@core/editions/client-resource';
import { text } from '@core/texts/translator';
import { Salutation } from '@models/session-enums';

export const salutationLabels: Readonly<Record<Salutation, string>> = {
  [Salutation.Herr]: text('Herr'),
  [Salutation.Frau]: text('Frau'),
  [Salutation.Familie]: text('Familie'),
  [Salutation.Ohne]: text('Ohne'),
};

/** The German word for a stored salutation, ready to be translated; nothing for a family or for none. */
@Injectable({ providedIn: 'root' })
@Pipe({ name: 'salutation' })
export class SalutationPipe implements PipeTransform {
  private readonly clientResource = inject(ClientResource);

  transform(value: number | string | null | undefined): string {
    const code = Number(value);
    return code === Salutation.Herr || code === Salutation.Frau ? salutationLabels[code] : '';
  }

  /** The salutations that a form offers: site partners are no families. */
  filterSalutation(values: readonly Salutation[]): readonly Salutation[] {
    return this.clientResource.isPartnerApp()
      ? values.filter((value) => value !== Salutation.Familie)
      : values;
  }
}
