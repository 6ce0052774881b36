import type { LocationRow } from '../../models/station-rows';

let worker: Worker | undefined;

/**
 * Reads the locations of an answer. A city's answer has some megabytes, whose reading would hold up the map, so it
 * happens beside the page. Fails when the answer has no list.
 */
export function readRows(answer: Blob): Promise<LocationRow[]> {
  worker ??= new Worker(new URL('./location-rows.worker', import.meta.url), { type: 'module' });
  const { port1: port, port2 } = new MessageChannel();
  worker.postMessage(answer, [port2]);
  return new Promise((resolve, reject) => {
    const rows: LocationRow[] = [];
    port.onmessage = ({ data }: MessageEvent<LocationRow[] | 'end' | 'failed'>) => {
      if (typeof data === 'object') return void rows.push(...data);
      port.close();
      if (data === 'end') resolve(rows);
      else reject(new Error('The answer holds no locations.'));
    };
  });
}
