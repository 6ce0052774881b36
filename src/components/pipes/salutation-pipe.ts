import { inject, Injectable, Pipe, type PipeTransform } from '@angular/core';
import { ClientResource } from '@core/editions/client-resource';
import { text } from '@core/texts/translator';
import { ClientType } from '@models/edition-enums';
import { Salutation } from '@models/session-enums';

/** The German word for a stored salutation, ready to be translated; nothing for a family or for none. */
@Injectable({ providedIn: 'root' })
@Pipe({ name: 'salutation' })
export class SalutationPipe implements PipeTransform {
  private readonly clientResource = inject(ClientResource);

  transform(value: number | string | null | undefined): string {
    switch (Number(value)) {
      case Salutation.Herr:
        return text('Herr');
      case Salutation.Frau:
        return text('Frau');
      default:
        return '';
    }
  }

  /** The salutations that a form offers: site partners are no families. */
  filterSalutation(values: readonly string[] = []): readonly string[] {
    return this.clientResource.getClientType() === ClientType.STANDORTPARTNER
      ? values.filter((value) => Number(value) !== Salutation.Familie)
      : values;
  }
}
