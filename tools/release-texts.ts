import { globSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';
import type { Edition } from './edition-source.ts';

/** Every text in a value, the keys of its records included. */
const textsIn = (value: unknown): string[] => {
  if (typeof value === 'string') return [value];
  return typeof value === 'object' && value ? Object.entries(value).flat().flatMap(textsIn) : [];
};

const textsOf = (editions: Iterable<Edition>) =>
  new Set([...editions].flatMap(({ record, texts }) => textsIn([record, texts])));

/** The app's own code and templates, without the editions. */
const readAppSource = () =>
  globSync('src/**/*.{ts,html}', { exclude: ['src/environments/**', '**/*.spec.ts'] })
    .map((file) => readFileSync(file, 'utf8'))
    .join('\n');

/** The language files by their names, less the entries that only other editions than a release's own need. */
export function languageFiles(
  own: readonly Edition[],
  all: Iterable<Edition>,
): [name: string, content: string][] {
  const [ownTexts, allTexts, source] = [textsOf(own), textsOf(all), readAppSource()];
  const isNeeded = (key: string) => ownTexts.has(key) || !allTexts.has(key) || source.includes(key);
  return globSync('src/assets/i18n/*.json').map((file) => {
    const entries = Object.entries(JSON.parse(readFileSync(file, 'utf8')) as Record<string, string>);
    // A key without an entry stands for itself, as nearly all German ones do.
    const needed = entries.filter(([key, text]) => text !== key && isNeeded(key));
    return [basename(file), JSON.stringify(Object.fromEntries(needed))];
  });
}
