import { readFile, writeFile } from 'node:fs/promises';

/** What to look for, and what to put in each of its places; `$&` is what was found. */
export type Change = readonly [place: string, text: string];

/** Fails where a place is missing, so that a new template can't quietly go without a change. */
export async function edit(file: string, changes: readonly Change[]): Promise<void> {
  let content = await readFile(file, 'utf8');
  for (const [place, text] of changes) {
    if (!content.includes(place))
      throw new Error(`Capacitor's template has changed: no "${place}" in ${file}`);
    content = content.replaceAll(place, text);
  }
  await writeFile(file, content);
}
