import { inject, Pipe, type PipeTransform } from '@angular/core';
import { SalutationPipe } from '@components/pipes/salutation-pipe';
import { Translator } from '@core/texts/translator';
import type { Employee } from '@models/employee';

/** Salutation, first name and surname, as far as they are known. */
@Pipe({ name: 'employeeName' })
export class EmployeeNamePipe implements PipeTransform {
  private readonly salutationPipe = inject(SalutationPipe);
  private readonly translator = inject(Translator);

  transform({ salutation, firstname, surname }: Employee): string {
    const title = this.translator.translate(this.salutationPipe.transform(salutation));
    return [title, firstname, surname].filter(Boolean).join(' ');
  }
}
