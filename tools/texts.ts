/**
 * Checks the language files: all nine hold every text that templates, code and the editions' own wordings use and no
 * other, sorted by key. A wording has to replace a text that the app says.
 *
 * - `--missing` prints what is lacking, as `{ "<key>": { "en": "", … } }`.
 * - `--add` reads the same form, filled in, from standard input. "de" is needed only for a symbolic key.
 * - `--tidy` sorts the files and drops what nothing uses.
 */
import { readFile, writeFile } from 'node:fs/promises';
import { text as readText } from 'node:stream/consumers';
import { findTexts } from './used-texts.ts';

type Texts = Record<string, string>;

const languages = ['de', 'en', 'nl', 'da', 'fr', 'pl', 'it', 'es', 'hu'];
const pathOf = (language: string) => `src/assets/i18n/${language}.json`;
const format = (texts: Texts) =>
  `${JSON.stringify(Object.fromEntries(Object.entries(texts).sort(([a], [b]) => (a < b ? -1 : 1))), null, 2)}\n`;

const files = await Promise.all(
  languages.map(async (language) => {
    const content = await readFile(pathOf(language), 'utf8');
    return { language, content, texts: JSON.parse(content) as Texts };
  }),
);
const { used, literals, wordings } = await findTexts();

// Texts that only data names, such as the states of a charging point, stand in the German file first.
for (const key of Object.keys(files[0].texts))
  if (literals.has(key) && !used.has(key)) used.set(key, pathOf('de'));

const [option] = process.argv.slice(2);
if (option === '--missing') {
  const missing: Record<string, Texts> = {};
  for (const key of used.keys()) {
    for (const { language, texts } of files) if (!texts[key]) (missing[key] ??= {})[language] = '';
  }
  console.log(JSON.stringify(missing, null, 1));
} else if (option === '--add') {
  // What `npm run` prints above the output of `--missing` may come along.
  const given = (await readText(process.stdin)).replace(/^[^{]*/, '');
  const added = Object.entries(JSON.parse(given) as Record<string, Texts>);
  for (const { language, texts } of files) {
    for (const [key, given] of added) {
      const text = given[language] || texts[key] || (language === 'de' && key);
      if (text) texts[key] = text;
    }
    await writeFile(pathOf(language), format(texts));
  }
} else if (option === '--tidy') {
  for (const { language, texts } of files) {
    await writeFile(
      pathOf(language),
      format(Object.fromEntries(Object.entries(texts).filter(([key]) => used.has(key)))),
    );
  }
} else {
  // Some dialogs also take a wording of what they say in the user's language.
  const said = new Set([...literals, ...files.flatMap(({ texts }) => Object.values(texts))]);
  const misspelt = wordings
    .filter(({ replaced }) => !said.has(replaced))
    .map(({ file, replaced }) => `${file} rewords "${replaced}", which the app never says`);
  const incomplete = files.flatMap(({ language, content, texts }) =>
    [
      ...[...used].filter(([key]) => !texts[key]).map(([key, file]) => `lacks "${key}" (${file})`),
      ...Object.keys(texts)
        .filter((key) => !used.has(key))
        .map((key) => `has "${key}", which nothing uses`),
      ...(content === format(texts) ? [] : ['is not sorted']),
    ].map((fault) => `${pathOf(language)} ${fault}`),
  );
  const faults = [...misspelt, ...incomplete];
  if (faults.length) {
    console.error(`${faults.join('\n')}\nThe head of tools/texts.ts says how to mend that.`);
    process.exit(1);
  }
  console.log(`${used.size} texts, each in ${languages.length} languages.`);
}
