import { Injectable } from '@angular/core';
import { type Envelope, isRecord, readList, required } from '@core/rest/envelope';
import { RequestError } from '@core/rest/request-error';
import { RestResource } from '@core/rest/rest-resource';
import { text } from '@core/texts/translator';
import { toNumber } from '@models/server-values';

/** A chart as the server describes it; `name` and the points' names are keys of the language files. */
export interface Report {
  readonly type: string;
  readonly name: string;
  readonly data: readonly { readonly name: string; readonly y: number | null; readonly color?: string }[];
}

const noValues = 'Keine Werte für die angegebenen Parameter gefunden.';

/** A point is a record, a pair of name and value, or a value alone. */
function toPoint(point: unknown, at: number): Report['data'][number] {
  const [name, y, color] = (
    isRecord(point) ? [point.name, point.y, point.color] : Array.isArray(point) ? point : [null, point]
  ) as [string?, unknown?, string?];
  return { name: String(name ?? at + 1), y: toNumber(y), color };
}

/** Null when the partner has no device of the kind. */
function readReports(envelope: Envelope, title: string): Report[] | null {
  if (envelope.messageLocalized === noValues) return null;
  if (!envelope.success) throw new RequestError('refused', 200, envelope);
  const toReport = (row: Omit<Report, 'data'> & { data?: unknown[] }) => ({
    ...row,
    name: row.name || title,
    data: required(row.data, 'its points').map(toPoint),
  });
  return readList(toReport)(envelope).slice(0, 1);
}

@Injectable({ providedIn: 'root' })
export class DashboardResource extends RestResource {
  /** The states of the partner's charging points, then those of the controllers; nothing where either has no values. */
  async getDashboardData(): Promise<Report[]> {
    const titles = {
      getChargePointStatusesForContract: text('Ladepunkte'),
      getControllerStatusesForContract: text('Steuergeräte'),
    };
    const reports = await Promise.all(
      Object.entries(titles).map(([name, title]) =>
        this.call(name, {
          context: 'contract',
          ordinaryRefusals: 'all',
          read: (envelope) => readReports(envelope, title),
        }),
      ),
    );
    return reports.every((report) => !!report) ? reports.flat() : [];
  }
}
