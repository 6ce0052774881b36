import { inject, Injectable, Pipe, type PipeTransform } from '@angular/core';
import { text, Translator } from './translator';

/** Ends a translated label with a colon, which French sets apart. */
@Injectable({ providedIn: 'root' })
@Pipe({ name: 'colon' })
export class ColonPipe implements PipeTransform {
  private readonly translator = inject(Translator);

  transform(label: string): string {
    return this.translator.translate(text('{{label}}:'), { label });
  }
}
