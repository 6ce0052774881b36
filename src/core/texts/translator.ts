import { HttpClient } from '@angular/common/http';
import { inject, Injectable, Pipe, type PipeTransform } from '@angular/core';
import { firstValueFrom } from 'rxjs';

const languages = ['en', 'de', 'nl', 'da', 'fr', 'pl', 'it', 'es', 'hu'];

const textsWithin = 20_000; // ms

export type TextParameters = Readonly<Record<string, string | number | null | undefined>>;

/** Marks a German text in the code as a key of the language files, so that the check of the texts finds it. */
export const text = (key: string) => key;

/**
 * Turns German source sentences, and a few symbolic keys, into texts of the user's language. It is loaded before
 * anything shows and never changes.
 */
@Injectable({ providedIn: 'root' })
export class Translator {
  private readonly http = inject(HttpClient);
  private texts: Readonly<Record<string, string>> = {};

  async load(): Promise<void> {
    const preferred = navigator.language.split('-')[0];
    const language = languages.includes(preferred) ? preferred : 'en';
    document.documentElement.lang = language;
    try {
      this.texts = await firstValueFrom(
        this.http.get<Record<string, string>>(`./assets/i18n/${language}.json`, { timeout: textsWithin }),
      );
    } catch {
      // The keys are German sentences: without the file the app speaks German.
      document.documentElement.lang = 'de';
    }
  }

  /**
   * The text of a key; a text that is no key comes back as it is. Names in double braces are filled in; a value that
   * ends in a full stop, as "Tavek B.V." does, ends the sentence too.
   */
  translate(key: string | null | undefined, parameters?: TextParameters): string {
    if (!key) return '';
    const found = this.texts[key] || key;
    return parameters
      ? found.replace(/{{\s*(\w+)\s*}}\.?/g, (match, name: string) => {
          const value = String(parameters[name] ?? match);
          return match.endsWith('.') && !value.endsWith('.') ? `${value}.` : value;
        })
      : found;
  }
}

@Pipe({ name: 'translate' })
export class TranslatePipe implements PipeTransform {
  private readonly translator = inject(Translator);

  transform(key: string | null | undefined, parameters?: TextParameters): string {
    return this.translator.translate(key, parameters);
  }
}
