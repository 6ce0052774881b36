import { globSync } from 'node:fs';
import { sep } from 'node:path';

/** Their paths are compared and get into code: on Windows, too, they have "/". */
export const findFiles = (pattern: string, cwd = '.') =>
  globSync(pattern, { cwd }).map((file) => file.replaceAll(sep, '/'));
