/** What the tools know of the editions: read from their files in `src/environments/`. */
import { existsSync } from 'node:fs';
import { basename, dirname } from 'node:path';
import type { AppConfigurationRow } from '../src/environments/app-configurations.ts';
import type { EditionFields } from '../src/environments/edition-record.ts';
import type { selectAppConfiguration } from '../src/environments/select-app-configuration.ts';
import type { ClientTexts } from '../src/models/client-edition.ts';
import { checkColors, colorFromName, houseColor } from './colors.ts';
import { findFiles } from './files.ts';
import { runSource } from './source.ts';

export interface Edition {
  readonly id: string;
  /**
   * Relative to the working directory, with "/" on every system, since it gets into import lines.
   */
  readonly file: string;
  readonly record: EditionFields;
  /**
   * Undefined if neither the record nor its folder has texts.
   */
  readonly textsFile?: string;
  readonly texts?: ClientTexts;
  /** The brand colour of its theme. */
  readonly color: string;
}

export interface EditionSource {
  /** By their ids, in alphabetical order. */
  readonly editions: ReadonlyMap<string, Edition>;
  readonly apps: readonly AppConfigurationRow[];
  /** The app that a build for this edition is; fails for an id that no file has. */
  appOf(id: string): AppConfigurationRow;
}

/**
 * What the script in `loadEditions` exports; the names must match.
 */
interface Loaded {
  readonly appConfigurations: readonly AppConfigurationRow[];
  readonly selectAppConfiguration: typeof selectAppConfiguration;
  readonly themes: Readonly<Record<string, string>>;
  /**
   * In the order of the files, as they are joined by position.
   */
  readonly contents: readonly Pick<Edition, 'record' | 'texts'>[];
}

export async function loadEditions(): Promise<EditionSource> {
  const files = findRecords();
  // Each record's module exports a function that gets the id from the file name. Where there are
  // no texts, `let t3;` declares the name, so that `contents` can still refer to it.
  const { appConfigurations, selectAppConfiguration, themes, contents } = await runSource<Loaded>(`
    export { appConfigurations } from './src/environments/app-configurations';
    export { selectAppConfiguration } from './src/environments/select-app-configuration';
    export { themes } from './src/environments/themes';
    ${files.map(({ file }, at) => `import e${at} from './${file}';`).join('\n')}
    ${files.map(({ textsFile }, at) => (textsFile ? `import t${at} from './${textsFile}';` : `let t${at};`)).join('\n')}
    export const contents = [${files.map(({ id }, at) => `{ record: e${at}('${id}'), texts: t${at} }`).join()}];
  `);
  checkColors(themes);
  const colorOf = ({ cssTheme }: EditionFields) =>
    cssTheme ? (themes[cssTheme] ?? colorFromName(cssTheme)) : houseColor;
  const editions = new Map(
    files.map((file, at) => [file.id, { ...file, ...contents[at], color: colorOf(contents[at].record) }]),
  );
  // Records without a theme add nothing, as `flatMap` drops the empty array.
  const used = contents.flatMap(({ record }) => record.cssTheme ?? []);
  for (const name of Object.keys(themes)) {
    // Only a warning: a record whose theme is missing from the list still gets a colour, worked
    // out from the theme's name.
    if (!used.includes(name))
      console.warn(
        `No edition uses ${name} of src/environments/themes.ts. Should it be ${nearest(name, used)[0]}?`,
      );
  }

  const find = (id: string): Edition => {
    const edition = editions.get(id);
    if (edition) return edition;
    throw noEdition(id, [...editions.keys()]);
  };
  // Looks up the clients of every app at once, so an unknown id in any row fails the load,
  // whichever edition is built. `app` is carried along to get the row back from the choice.
  const choices = appConfigurations.map((app) => ({ id: app.id, clients: app.clients.map(find), app }));
  return {
    editions,
    apps: appConfigurations,
    // `find` throws for an unknown id before anything is selected.
    appOf: (id) => selectAppConfiguration(choices, find(id), () => undefined).app,
  };
}

/** Fails for the first id that no edition has. */
export function checkEditions(ids: readonly string[]): void {
  // Goes by file names alone and runs no record, which makes it cheaper than `loadEditions`.
  const known = findRecords().map(({ id }) => id);
  for (const id of ids) if (!known.includes(id)) throw noEdition(id, known);
}

/** The ids of all records that an app holds. */
export const editionsIn = ({ clients, networkClient }: AppConfigurationRow) => [
  ...new Set([...clients, networkClient ?? []].flat()),
];

/** A record's wordings lie beside it; a folder's `default.texts.ts` serves those that have none. */
function findRecords(): Pick<Edition, 'id' | 'file' | 'textsFile'>[] {
  const files = new Map<string, string>();
  for (const file of findFiles('src/environments/clients/**/*.ts')) {
    if (file.endsWith('.texts.ts')) continue;
    const id = basename(file, '.ts');
    // The folder is no part of an id, so the same file name in two folders clashes.
    if (files.has(id)) throw new Error(`Two editions have the id ${id}: ${files.get(id)} and ${file}`);
    files.set(id, file);
  }
  // Sorted by id, which gives the map in `loadEditions` its order. For the texts, the record's own
  // file is tried before the default.
  return [...files].toSorted().map(([id, file]) => ({
    id,
    file,
    textsFile: [id, 'default'].map((name) => `${dirname(file)}/${name}.texts.ts`).find(existsSync),
  }));
}

/**
 * Returns the error for the caller to throw, with up to three of the closest ids.
 */
const noEdition = (id: string, known: readonly string[]) =>
  new Error(`There is no edition ${id}. Did you mean ${nearest(id, known).slice(0, 3).join(', ')}?`);

/** Sorted by how many pairs of letters they share with a text. */
export function nearest(text: string, names: readonly string[]): string[] {
  // The marks for start and end make first and last letters count: "abc" gives ^a, ab, bc and c$.
  // A repeated pair counts once.
  const pairsOf = (word: string) =>
    new Set(Array.from(`^${word.toLowerCase()}`, (letter, at) => letter + (word[at]?.toLowerCase() ?? '$')));
  const wanted = pairsOf(text);
  const likeness = (name: string) => {
    const pairs = pairsOf(name);
    // Divided by the size of both sets, so that long names don't win by their many pairs. "ab" and
    // "abc" share 2 of 3 + 4 pairs, about 0.29; equal words reach 0.5.
    return [...pairs].filter((pair) => wanted.has(pair)).length / (pairs.size + wanted.size);
  };
  // Names that are equally close keep their order, and no names give an empty list.
  return names.toSorted((a, b) => likeness(b) - likeness(a));
}
