/**
 * Checks the language files: all nine hold every text that templates and code use and no other, sorted by key.
 *
 * - `--missing` prints what is lacking, as `{ "<key>": { "en": "", … } }`.
 * - `--add` reads the same form, filled in, from standard input. "de" is needed only for a symbolic key.
 * - `--tidy` sorts the files and drops what nothing uses.
 */
import { readFile, writeFile } from 'node:fs/promises';
import { json } from 'node:stream/consumers';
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
const { used, literals } = await findTexts();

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
  const added = Object.entries((await json(process.stdin)) as Record<string, Texts>);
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
  const faults = files.flatMap(({ language, content, texts }) =>
    [
      ...[...used].filter(([key]) => !texts[key]).map(([key, file]) => `lacks "${key}" (${file})`),
      ...Object.keys(texts)
        .filter((key) => !used.has(key))
        .map((key) => `has "${key}", which nothing uses`),
      ...(content === format(texts) ? [] : ['is not sorted']),
    ].map((fault) => `${pathOf(language)} ${fault}`),
  );
  if (faults.length) {
    console.error(`${faults.join('\n')}\nThe head of tools/texts.ts says how to mend that.`);
    process.exit(1);
  }
  console.log(`${used.size} texts, each in ${languages.length} languages.`);
}
