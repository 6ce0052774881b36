type Cell = string | number | undefined;

/** Anybody can write a comment or an address: a spreadsheet must not take it for a formula. */
const quote = (cell: Cell = '') =>
  `"${String(cell)
    .replace(/^[=+\-@]/, "'$&")
    .replaceAll('"', '""')}"`;

/** A table as a download. The mark at its start tells a spreadsheet that the file is UTF-8. */
export const csvFile = (lines: readonly (readonly Cell[])[]) =>
  new Response(`\ufeff${lines.map((cells) => `${cells.map(quote).join(';')}\r\n`).join('')}`, {
    headers: { 'Content-Type': 'text/csv; charset=utf-8' },
  });
