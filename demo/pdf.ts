/** Writes PDFs of A4 pages with text and rules, in the Helvetica that every reader has. Lengths are in points. */

interface Style {
  readonly size?: number;
  readonly isBold?: boolean;
  /** For figures, whose last character then ends at `x`. */
  readonly alignsRight?: boolean;
}

const pageHeight = 842;

/** In thousandths of the size; digits and most letters have 556. */
const widths: Readonly<Record<string, number>> = {
  ' ': 278,
  ',': 278,
  '.': 278,
  '-': 333,
  t: 278,
  r: 333,
  i: 222,
  k: 500,
  W: 944,
  B: 667,
};

/** The codes of Windows-1252 where it differs from Latin-1. */
const codes: Readonly<Record<string, string>> = { '€': '\x80', '–': '\x96' };

const escape = (words: string) =>
  words.replace(/[\\()]/g, '\\$&').replace(/[^ -ÿ]/gu, (sign) => codes[sign] ?? '?');

/** `y` counts from the top. */
export function write(
  x: number,
  y: number,
  words: string,
  { size = 10, isBold, alignsRight }: Style = {},
): string {
  const width = (Array.from(words).reduce((sum, sign) => sum + (widths[sign] ?? 556), 0) * size) / 1000;
  const left = (alignsRight ? x - width : x).toFixed(1);
  return `BT /${isBold ? 'Bold' : 'Plain'} ${size} Tf ${left} ${pageHeight - y} Td (${escape(words)}) Tj ET`;
}

export const rule = (from: number, to: number, y: number) =>
  `0.7 G 0.5 w ${from} ${pageHeight - y} m ${to} ${pageHeight - y} l S`;

/** Each page is a list of what `write` and `rule` give. */
export function toPdf(pages: readonly (readonly string[])[]): Buffer<ArrayBuffer> {
  const font = (name: string) =>
    `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R /Lang (de) >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((_, at) => `${5 + 2 * at} 0 R`).join(' ')}] >>`,
    font('Helvetica'),
    font('Helvetica-Bold'),
    ...pages
      .map((parts) => parts.join('\n'))
      .flatMap((content, at) => [
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 ${pageHeight}] /Contents ${6 + 2 * at} 0 R /Resources << /Font << /Plain 3 0 R /Bold 4 0 R >> >> >>`,
        `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
      ]),
  ];
  let file = '%PDF-1.4\n';
  let index = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  for (const [at, object] of objects.entries()) {
    index += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${at + 1} 0 obj\n${object}\nendobj\n`;
  }
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file + index + trailer, 'latin1');
}
