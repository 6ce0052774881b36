/** The texts in all nine languages, and what is wrong with them. */
import { readFile } from 'node:fs/promises';
import { defaultCountry } from '../src/models/country.ts';
import type { Edition } from './edition-source.ts';
import { textsOf } from './record-texts.ts';
import { findStartTexts, findTexts } from './used-texts.ts';

export type Texts = Record<string, string>;

const languages = ['de', 'en', 'nl', 'da', 'fr', 'pl', 'it', 'es', 'hu'];

/** Whether an edition's users understand the German texts of its record. */
function isGerman({ record }: Edition): boolean {
  const { alpha2 } = defaultCountry(record.registerCountryDefaultId ?? null).data;
  return new Intl.Locale(`und-${alpha2}`).maximize().language === 'de';
}

const readFiles = () =>
  Promise.all(
    languages.map(async (language) => {
      const path = `src/assets/i18n/${language}.json`;
      const content = await readFile(path, 'utf8');
      return { language, path, content, texts: JSON.parse(content) as Texts };
    }),
  );

/** What `index.html` translates by itself, by language, as a script has it. */
export async function writeStartTexts(page: string): Promise<string> {
  const keys = findStartTexts(page);
  const texts = (await readFiles()).map(({ language, texts }) => [
    language,
    Object.fromEntries(keys.map((key) => [key, texts[key] ?? key])),
  ]);
  // Neither the end of the script nor, for old systems, that of a line may stand in a string.
  return JSON.stringify(Object.fromEntries(texts)).replace(
    /[<\u2028\u2029]/g,
    (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
}

export async function checkTexts(editions: Iterable<Edition>) {
  const files = await readFiles();
  const { used, literals, wordings } = await findTexts();

  for (const edition of editions) {
    for (const text of textsOf(edition.record)) {
      literals.add(text);
      if (!isGerman(edition)) used.set(text, edition.file);
    }
  }

  // Texts that only data names, such as the states of a charging point, stand in the German file first.
  for (const key of Object.keys(files[0].texts))
    if (literals.has(key) && !used.has(key)) used.set(key, files[0].path);

  // Some dialogs also take a wording of what they say in the user's language.
  const said = new Set([...literals, ...files.flatMap(({ texts }) => Object.values(texts))]);
  const misspelt = wordings
    .filter(({ replaced }) => !said.has(replaced))
    .map(({ file, replaced }) => ({ file, fault: `rewords "${replaced}", which the app never says` }));
  const missing = files.flatMap(({ path, texts }) =>
    [...used]
      .filter(([key]) => !texts[key])
      .map(([key, file]) => ({ file, fault: `says "${key}", which ${path} lacks` })),
  );
  return { files, used, faults: [...misspelt, ...missing] };
}
