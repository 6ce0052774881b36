import type { LocationRow } from '../../models/station-rows';

/**
 * Reads the locations of an answer. A city's answer has some megabytes, whose reading would hold up the map, so it
 * happens beside the page. Fails when the answer has no list.
 */
export function readRows(answer: Blob): Promise<LocationRow[]> {
  const worker = new Worker(new URL('./location-rows.worker', import.meta.url), { type: 'module' });
  const rows: LocationRow[] = [];
  return new Promise<LocationRow[]>((resolve, reject) => {
    worker.onmessage = ({ data }: MessageEvent<readonly LocationRow[] | 'end'>) => {
      if (data === 'end') resolve(rows);
      else rows.push(...data);
    };
    worker.onerror = (event) => {
      event.preventDefault();
      reject(new Error('The answer holds no locations.'));
    };
    worker.postMessage(answer);
  }).finally(() => worker.terminate());
}
