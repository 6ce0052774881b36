import { inject } from '@angular/core';
import { ClientResource } from '@core/editions/client-resource';
import { type Country, CountryList, defaultCountry, rankOf } from '@models/country';
import { countryName } from '../pipes/country-name-pipe';
import type { Option } from './field';

/** All countries for a `select-field`: the edition's own first, and each group by the user's alphabet. */
export function countryOptions(): readonly Option<Country>[] {
  const own = defaultCountry(inject(ClientResource).getRegisterCountryDefaultId());
  const rank = (country: Country) => (country === own ? -1 : rankOf(country));
  const alphabet = new Intl.Collator(document.documentElement.lang || 'de');
  return CountryList.map((value) => ({ value, label: countryName(value) })).sort(
    (a, b) => rank(a.value) - rank(b.value) || alphabet.compare(a.label, b.label),
  );
}
