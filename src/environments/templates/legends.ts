import type { LegendEntry } from '../../models/client-edition';
import { type MarkerStatusColor, VehicleIcon } from '../../models/edition-enums';

type Captions = Readonly<Partial<Record<MarkerStatusColor, string>>>;

/** One row for each caption, in their order. */
export const legendRows = (
  captions: Captions,
  { isRoaming = false, subStatus }: { isRoaming?: boolean; subStatus?: string } = {},
): LegendEntry[] =>
  Object.entries(captions).map(([iconStatus, status]) => ({
    iconVehile: VehicleIcon.CAR,
    iconStatus: iconStatus as MarkerStatusColor,
    isRoaming,
    status,
    ...(subStatus && { subStatus }),
  }));

const free = { available: 'VERFÜGBAR' };
const notFree = { occupied: 'BELEGT', other: 'UNBEKANNT', faulted: 'AUSSER BETRIEB' };

/** The same for own stations alone, in texts of their own. */
export const ownNotFree: Captions = {
  occupied: 'BELEGT_NON-Roaming',
  other: 'UNBEKANNT_NON-Roaming',
  faulted: 'AUSSER BETRIEB_NON-Roaming',
};

/** Four rows; the first says what the available stations are. */
export const ownLegend = (own: string) => [...legendRows(free, { subStatus: own }), ...legendRows(notFree)];

/** Five rows, which tell own from roaming stations where they are available. */
export const shortLegend = (own = 'NON-Roaming', roaming = 'Roaming', others: Captions = notFree) => [
  ...legendRows(free, { subStatus: own }),
  ...legendRows(free, { isRoaming: true, subStatus: roaming }),
  ...legendRows(others),
];

/** Eight rows: every status for the brand's own stations, then for roaming ones. */
export const fullLegend = (brand: string) => [
  ...legendRows({ ...free, ...notFree }, { subStatus: `${brand}-Ladesäule` }),
  ...legendRows({ ...free, ...notFree }, { isRoaming: true, subStatus: 'eRoaming-Ladesäule' }),
];
