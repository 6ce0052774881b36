import { registerLocaleData } from '@angular/common';

/** The browser's language without its region: it rules number, date and currency formats. */
function browserLocale(): string | undefined {
  if (typeof navigator === 'undefined') return undefined;
  return (navigator.languages?.[0] || navigator.language)?.split('-')[0].split('_')[0];
}

/** Loads the formats of the browser's language; where there are none, numbers and dates look German. */
export async function loadLocaleFormats(): Promise<string> {
  for (const locale of [browserLocale(), 'de']) {
    if (locale === 'en') return locale;
    try {
      const { default: data } = (await import(
        /* @vite-ignore */ new URL(`assets/locales/${locale}.js`, document.baseURI).href
      )) as { default: unknown };
      registerLocaleData(data, locale);
      return locale!;
    } catch {
      // Try the next one.
    }
  }
  return 'en';
}
