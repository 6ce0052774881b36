import { build } from 'esbuild';

/** Runs a piece of the app's own source in the build tools. Its imports start at the project's folder. */
export async function runSource<T>(contents: string): Promise<T> {
  const { outputFiles } = await build({
    stdin: { contents, resolveDir: '.', loader: 'ts' },
    bundle: true,
    write: false,
    format: 'esm',
    logLevel: 'warning',
  });
  return import(
    `data:text/javascript;base64,${Buffer.from(outputFiles[0].contents).toString('base64')}`
  ) as Promise<T>;
}
