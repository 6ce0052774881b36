/// <reference lib="webworker" />
import type { LocationRow } from '../../models/station-rows';
import { type Envelope, listOf } from '../rest/envelope';

/** Rows that the page can take over without a pause. */
const portion = 200;

/** Reads an answer of the server and hands its rows on in portions; the word "end" or "failed" is the last message. */
addEventListener('message', async ({ data, ports: [port] }: MessageEvent<Blob>) => {
  try {
    const rows = listOf<LocationRow>(JSON.parse(await data.text()) as Envelope<LocationRow[]>);
    for (let at = 0; at < rows.length; at += portion) port.postMessage(rows.slice(at, at + portion));
    port.postMessage('end');
  } catch {
    port.postMessage('failed');
  }
});
