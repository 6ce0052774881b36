/// <reference lib="webworker" />
import type { LocationRow } from '@models/station-rows';
import { type Envelope, readList } from '../rest/envelope';

/** Rows that the page can take over without a pause. */
const portion = 200;

function toRows(text: string): LocationRow[] {
  const envelope = JSON.parse(text) as Envelope;
  if (envelope.success === false) throw new Error('The server has refused.');
  return readList((row: LocationRow) => row)(envelope);
}

addEventListener('message', async ({ data }: MessageEvent<readonly [response: Blob, earlier?: Blob]>) => {
  // A phone can lose what it has stored, which then counts as empty.
  const read = async (response?: Blob) => response?.text().catch(() => '');
  const [text, earlierText] = await Promise.all(data.map(read));
  // An error in a promise would not reach the page.
  setTimeout(() => {
    const earlier = new Map(
      earlierText ? toRows(earlierText).map((row, at) => [JSON.stringify(row), at]) : [],
    );
    // The page has them already: their number is all it needs.
    const rows = toRows(text!).map((row) => earlier.get(JSON.stringify(row)) ?? row);
    for (let at = 0; at < rows.length; at += portion) postMessage(rows.slice(at, at + portion));
    postMessage('end');
  });
});
