import { inject, Pipe, type PipeTransform } from '@angular/core';
import { SalutationPipe } from '@components/pipes/salutation-pipe';
import { text, Translator } from '@core/texts/translator';
import type { Employee } from '@models/employee';

/** Salutation, first name and surname, as far as they are known and the language puts them together. */
@Pipe({ name: 'employeeName' })
export class EmployeeNamePipe implements PipeTransform {
  private readonly salutationPipe = inject(SalutationPipe);
  private readonly translator = inject(Translator);

  transform({ salutation, firstname, surname }: Employee): string {
    const name = [firstname, surname].filter(Boolean).join(' ');
    const title = this.translator.translate(this.salutationPipe.transform(salutation));
    return title ? this.translator.translate(text('{{title}} {{name}}'), { title, name }).trim() : name;
  }
}
