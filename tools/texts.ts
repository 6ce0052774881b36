/**
 * Checks the language files: all nine hold every text that templates, code and the editions' own wordings use and no
 * other, sorted by key. A wording has to replace a text that the app says.
 *
 * - `--missing` prints what is lacking, as `{ "<key>": { "en": "", … } }`.
 * - `--add` reads the same form, filled in, from standard input. "de" is needed only for a symbolic key.
 * - `--tidy` sorts the files and drops what nothing uses.
 */
import { writeFile } from 'node:fs/promises';
import { text as readText } from 'node:stream/consumers';
import { loadEditions } from './edition-source.ts';
import { checkTexts, type Texts } from './language-files.ts';

const format = (texts: Texts) =>
  `${JSON.stringify(Object.fromEntries(Object.entries(texts).sort(([a], [b]) => (a < b ? -1 : 1))), null, 2)}\n`;

const { editions } = await loadEditions();
const { files, used, faults: found } = await checkTexts(editions.values());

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
  for (const { language, path, texts } of files) {
    for (const [key, given] of added) {
      const text = given[language] || texts[key] || (language === 'de' && key);
      if (text) texts[key] = text;
    }
    await writeFile(path, format(texts));
  }
} else if (option === '--tidy') {
  for (const { path, texts } of files) {
    await writeFile(path, format(Object.fromEntries(Object.entries(texts).filter(([key]) => used.has(key)))));
  }
} else {
  const needless = files.flatMap(({ path, content, texts }) =>
    [
      ...Object.keys(texts)
        .filter((key) => !used.has(key))
        .map((key) => `has "${key}", which nothing uses`),
      ...(content === format(texts) ? [] : ['is not sorted']),
    ].map((fault) => `${path} ${fault}`),
  );
  const faults = [...found.map(({ file, fault }) => `${file} ${fault}`), ...needless];
  if (faults.length) {
    console.error(`${faults.join('\n')}\nThe head of tools/texts.ts says how to mend that.`);
    process.exit(1);
  }
  console.log(`${used.size} texts, each in ${files.length} languages.`);
}
