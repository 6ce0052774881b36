import type { AppConfiguration, ClientEdition } from '../models/client-edition';
import { MapStyles } from '../models/map-style';
import type { AppConfigurationRow } from './app-configurations';
import type { EditionFields, EditionRecord } from './edition-record';

/** What the build knows of an edition from its settings. */
export interface EditionSettings {
  readonly apiKey: string;
  readonly apiRoot: string;
  readonly googleMapsApiKey?: string;
  readonly sentryDsn?: string;
  readonly promotionToken?: string;
}

/** Makes an edition of its file's record and the settings. Nobody writes to editions, so they are frozen. */
export function createEdition(
  id: string,
  record: EditionRecord,
  { sentryDsn = '', ...settings }: EditionSettings,
  changes: Partial<ClientEdition> = {},
): ClientEdition {
  const { sentry, ...fields }: EditionFields = record(id);
  return deepFreeze({
    ...fields,
    ...(sentry && { sentry: { ...sentry, sentryDsn } }),
    ...settings,
    id,
    ...changes,
  });
}

export function createConfiguration(
  { clients, networkClient, mapStyles, ...row }: AppConfigurationRow,
  editions: Readonly<Record<string, ClientEdition>>,
): AppConfiguration {
  return {
    ...row,
    clients: clients.map((id) => editions[id]),
    ...(networkClient && { networkClient: editions[networkClient] }),
    ...(mapStyles && { mapStyles: mapStyles.map((name) => MapStyles[name]) }),
  };
}

function deepFreeze<T>(value: T): T {
  if (typeof value === 'object' && value !== null && !Object.isFrozen(value)) {
    Object.freeze(value);
    Object.values(value).forEach(deepFreeze);
  }
  return value;
}
