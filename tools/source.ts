import { SourceMap, type SourceMapPayload } from 'node:module';
import { build } from 'esbuild';

/** Runs a piece of the app's own source in the build tools. Its imports start at the project's folder. */
export async function runSource<T>(contents: string): Promise<T> {
  const { outputFiles } = await build({
    stdin: { contents, resolveDir: '.', loader: 'ts' },
    bundle: true,
    write: false,
    format: 'esm',
    outfile: 'source.js',
    sourcemap: 'external',
    logLevel: 'warning',
  });
  const [map, script] = outputFiles;
  const url = `data:text/javascript;base64,${Buffer.from(script.contents).toString('base64')}`;
  return (import(url) as Promise<T>).catch(({ message, stack = '' }: Error) => {
    // The stack names the place in the script, and the whole script with it.
    const [line, column] = (/:(\d+):(\d+)\)?$/m.exec(stack) ?? []).slice(1).map(Number);
    const place = new SourceMap(JSON.parse(map.text) as SourceMapPayload).findOrigin(line, column);
    throw new Error('fileName' in place ? `${place.fileName}:${place.lineNumber}: ${message}` : message);
  });
}
