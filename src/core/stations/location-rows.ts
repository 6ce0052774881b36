import type { LocationRow } from '@models/station-rows';

/** An answer and what it says. */
export interface ReadAnswer {
  readonly answer: Blob;
  readonly rows: readonly LocationRow[];
}

/**
 * Reads the locations of an answer. A city's answer has some megabytes, whose reading would hold up the map, so it
 * happens beside the page. Rows that an earlier answer has word for word are the same objects again. Fails when the
 * answer has no list.
 */
export function readRows(answer: Blob, earlier?: ReadAnswer): Promise<LocationRow[]> {
  const worker = new Worker(new URL('./location-rows.worker', import.meta.url), { type: 'module' });
  const rows: LocationRow[] = [];
  return new Promise<LocationRow[]>((resolve, reject) => {
    worker.onmessage = ({ data }: MessageEvent<readonly (LocationRow | number)[] | 'end'>) => {
      if (data === 'end') resolve(rows);
      else rows.push(...data.map((row) => (typeof row === 'number' ? earlier!.rows[row] : row)));
    };
    worker.onerror = (event) => {
      event.preventDefault();
      reject(new Error('The answer holds no locations.'));
    };
    worker.postMessage([answer, earlier?.answer]);
  }).finally(() => worker.terminate());
}
