/** The texts in all nine languages, and what is wrong with them. */
import { readFile } from 'node:fs/promises';
import { findTexts } from './used-texts.ts';

export type Texts = Record<string, string>;

const languages = ['de', 'en', 'nl', 'da', 'fr', 'pl', 'it', 'es', 'hu'];

export async function checkTexts() {
  const files = await Promise.all(
    languages.map(async (language) => {
      const path = `src/assets/i18n/${language}.json`;
      const content = await readFile(path, 'utf8');
      return { language, path, content, texts: JSON.parse(content) as Texts };
    }),
  );
  const { used, literals, wordings } = await findTexts();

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
