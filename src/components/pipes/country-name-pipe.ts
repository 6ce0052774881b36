import { Pipe, type PipeTransform } from '@angular/core';
import { type Country, findCountry } from '@models/country';

let regionNames: Intl.DisplayNames | undefined;

/** In the language of the texts; beyond German the platform knows the names. */
export function countryName({ data: { name, alpha2 } }: Country): string {
  const { lang } = document.documentElement;
  if (!lang || lang === 'de') return name;
  regionNames ??= new Intl.DisplayNames(lang, { type: 'region', fallback: 'none' });
  return regionNames.of(alpha2 === 'ko' ? 'XK' : alpha2.toUpperCase()) ?? name;
}

/** The name for a country's id, translated already; nothing for an unknown one. */
@Pipe({ name: 'countryName' })
export class CountryNamePipe implements PipeTransform {
  transform(id: string | number | null | undefined): string {
    const country = findCountry(id);
    return country ? countryName(country) : '';
  }
}
