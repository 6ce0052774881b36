import { text } from '@core/texts/translator';

/** Stands in `index.html`, which uses it for scripts that did not come. */
declare function failStart(reason: string, retry: string): void;

/** For a start that did not get to its first page: the first time the app starts anew, then it tells the user. */
export function showStartFailure(error: unknown, translate = (key: string) => key): void {
  failStart(translate(text('Die App konnte nicht gestartet werden.')), translate(text('Erneut versuchen')));
  reportError(error);
}
