import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

/** kB of script (gzip) that a phone may have to load before the first page shows. */
const limit = 280;

/** The page that a driver's app opens with. */
const firstPage = 'src/pages/location/overview/charging-list-overview.ts';

interface Output {
  readonly entryPoint?: string;
  readonly imports: readonly { readonly path: string; readonly kind: string }[];
}

/** The weight in kB of all scripts that the start and the first page need. */
export async function checkSize(folder: string): Promise<{ size: number; isSmallEnough: boolean }> {
  const { outputs } = JSON.parse(await readFile(join(folder, 'browser-stats.json'), 'utf8')) as {
    outputs: Record<string, Output>;
  };
  const needed = new Set<string>();
  const add = (name: string) => {
    if (needed.has(name) || !name.endsWith('.js') || !outputs[name]) return;
    needed.add(name);
    for (const { path, kind } of outputs[name].imports) if (kind === 'import-statement') add(path);
  };
  for (const [name, { entryPoint }] of Object.entries(outputs)) {
    if (entryPoint === 'src/main.ts' || entryPoint === firstPage) add(name);
  }
  const weights = await Promise.all(
    [...needed].map(async (name) => gzipSync(await readFile(join(folder, name))).length),
  );
  const size = Math.round(weights.reduce((sum, weight) => sum + weight, 0) / 1000);
  return { size, isSmallEnough: size <= limit };
}

export const sizeLimit = limit;
