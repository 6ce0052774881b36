import { ClientListSorting } from '../models/edition-enums';
import type { AppConfiguration } from '../models/client-edition';
import type { MapStyles } from '../models/map-style';
import { networkOperator } from './families/orvanta';

/** One installable app. Editions are named by their id: the build brings only the chosen row's records. */
export interface AppConfigurationRow extends Omit<
  AppConfiguration,
  'clients' | 'networkClient' | 'mapStyles'
> {
  readonly clients: readonly string[];
  readonly networkClient?: string;
  readonly mapStyles?: readonly (keyof typeof MapStyles)[];
}

/** Map styles in the order of the settings page; the first is a new user's. */
const SDN = ['SILVER', 'DEFAULT', 'NIGHT'] as const;
const DSN = ['DEFAULT', 'SILVER', 'NIGHT'] as const;

type MapStyleOrder = AppConfigurationRow['mapStyles'];

/** The app of a single edition, by its id. */
const single = (id: string, applicationName: string, mapStyles?: MapStyleOrder): AppConfigurationRow => ({
  id,
  applicationName,
  clients: [id],
  ...(mapStyles && { mapStyles }),
});

/**
 * All apps. The order counts: the first match is taken, and the first row serves builds whose edition no row names.
 */
export const appConfigurations: readonly AppConfigurationRow[] = [
  {
    id: 'standortpartner-hafenwerke',
    applicationName: 'Hafenwerke Standortpartner',
    networkClient: 'standortpartner-hafenwerke',
    clients: ['standortpartner-nordhafen', 'standortpartner-suedhafen'],
    mapStyles: SDN,
  },
  single('standortpartner-korvelin-brivo', 'Korvelin Brivo', SDN),
  single('standortpartner-korvelin-brivo-playground', 'Korvelin Brivo Playground', SDN),
  single('standortpartner-lumaro', 'Lumaro Standortpartner', SDN),
  {
    id: 'orvanta',
    clientlistSorting: ClientListSorting.CLIENT_LIST_DEFINITION,
    applicationName: 'Orvanta',
    networkClient: 'orvanta',
    ownOperatorId: networkOperator,
    clients: ['osterweil', 'brackenau', 'lindfurt'],
    mapStyles: SDN,
  },
  single('quillon', 'Quillon', DSN),
  single('standortpartner-tavek', 'Tavek Standortpartner', DSN),
  single('merowatt-b2b', 'Merowatt Partnerportal', DSN),
  single('korvelin-playground-employer', 'Korvelin Arbeitgeber', SDN),
  single('korvelin-playground-employee', 'Korvelin Arbeitnehmer', SDN),
  single('velmara', 'Velmara', SDN),
  single('sonnfeld', 'Stadtwerke Sonnfeld'),
];
