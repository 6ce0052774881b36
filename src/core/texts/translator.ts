import { HttpClient } from '@angular/common/http';
import { inject, Injectable, Pipe, type PipeTransform } from '@angular/core';
import { filter, firstValueFrom } from 'rxjs';

/** Stands in `index.html`, which has some texts of its own, in the same language. */
declare const appLanguage: string;

const textsWithin = 20_000; // ms
/** After it a network that was lost for a moment, or a server that was busy, may be back. */
const pause = 1000; // ms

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

  /** Fails without the language file: bare keys would stand in place of prices and mandates. */
  async load(): Promise<void> {
    const file = `./assets/i18n/${appLanguage}.json`;
    try {
      this.texts = await this.request(file);
    } catch {
      await new Promise((resolve) => setTimeout(resolve, pause));
      // By the same URL, a cache may deliver once more what came in place of the file.
      this.texts = await this.request(`${file}?again`);
    }
  }

  private request(file: string): Promise<Readonly<Record<string, string>>> {
    const response = this.http.get<Record<string, string> | null>(file, { timeout: textsWithin });
    // An empty response is none.
    return firstValueFrom(response.pipe(filter((texts) => !!texts)));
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
