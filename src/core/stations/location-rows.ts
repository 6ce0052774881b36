import type { LocationRow } from '@models/station-rows';

/** A response and what it says. */
export interface ReadResponse {
  readonly response: Blob;
  readonly rows: readonly LocationRow[];
}

/**
 * Reads the locations of a response. A city's response has some megabytes, whose reading would hold up the map, so it
 * happens in a web worker. Rows that an earlier response has word for word are the same objects again. Fails when the
 * response has no list.
 */
export function readRows(response: Blob, earlier?: ReadResponse): Promise<LocationRow[]> {
  const worker = new Worker(new URL('./location-rows.worker', import.meta.url), { type: 'module' });
  const rows: LocationRow[] = [];
  return new Promise<LocationRow[]>((resolve, reject) => {
    worker.onmessage = ({ data }: MessageEvent<readonly (LocationRow | number)[] | 'end'>) => {
      if (data === 'end') resolve(rows);
      else rows.push(...data.map((row) => (typeof row === 'number' ? earlier!.rows[row] : row)));
    };
    worker.onerror = (event) => {
      event.preventDefault();
      reject(new Error('The response holds no locations.'));
    };
    worker.postMessage([response, earlier?.response]);
  }).finally(() => worker.terminate());
}
