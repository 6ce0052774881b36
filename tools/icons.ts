import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { type IconName, iconNames } from '../src/models/icon-names.ts';

const require = createRequire(import.meta.url);

/** The shapes of an icon, without the frame around them. */
export function iconPath(name: IconName): string {
  const drawing = iconNames[name];
  const file = require.resolve(`@tabler/icons/${drawing.includes('/') ? drawing : `outline/${drawing}`}.svg`);
  return readFileSync(file, 'utf8')
    .replace(/^[^]*?<svg[^>]*>/, '')
    .replace('</svg>', '')
    .replace(/<path stroke="none" d="M0 0h24v24H0z" fill="none" \/>/, '')
    .replace(/\s*\n\s*/g, '');
}

/** One rule per icon: a class sets the mask through which `.icon` shows the colour of the text. */
export function iconStyles(): string {
  return (Object.keys(iconNames) as IconName[])
    .map((name) => {
      const filled = iconNames[name].startsWith('filled/');
      const svg = `<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 24 24' ${
        filled
          ? ''
          : `fill='none' stroke='#000' stroke-width='2' stroke-linecap='round' stroke-linejoin='round'`
      }>${iconPath(name).replaceAll('"', "'")}</svg>`;
      const data = svg.replaceAll('#', '%23').replaceAll('<', '%3c').replaceAll('>', '%3e');
      return `.icon-${name}{--icon:url("data:image/svg+xml,${data}")}\n`;
    })
    .join('');
}
