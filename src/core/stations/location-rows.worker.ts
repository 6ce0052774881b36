/// <reference lib="webworker" />
import type { LocationRow } from '../../models/station-rows';
import { type Envelope, listOf } from '../rest/envelope';

/** Rows that the page can take over without a pause. */
const portion = 200;

addEventListener('message', async ({ data }: MessageEvent<Blob>) => {
  const text = await data.text();
  // An error in a promise would not reach the page.
  setTimeout(() => {
    const rows = listOf(JSON.parse(text) as Envelope<LocationRow[]>);
    for (let at = 0; at < rows.length; at += portion) postMessage(rows.slice(at, at + portion));
    postMessage('end');
  });
});
