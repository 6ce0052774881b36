import type { AppConfiguration, ClientEdition, ClientEntry, ClientTexts } from '../models/client-edition';
import { MapStyles } from '../models/map-style';
import type { AppConfigurationRow } from './app-configurations';
import type { EditionFields } from './edition-record';

/** What the build knows of an edition from its settings. */
export interface EditionSettings {
  readonly apiKey: string;
  readonly apiRoot: string;
  readonly googleMapsApiKey?: string;
  readonly sentryDsn?: string;
  readonly promotionToken?: string;
  readonly shortLinkHosts?: readonly string[];
}

/** An edition whose record comes when it is needed. */
export interface BuiltEdition extends ClientEntry {
  readonly load: () => Promise<ClientEdition>;
}

export interface BuiltConfiguration extends Omit<AppConfiguration, 'activeClient' | 'networkClient'> {
  readonly clients: readonly BuiltEdition[];
  readonly networkClient?: BuiltEdition;
}

/** Makes an edition of its file's record, its wordings and the settings. Nobody writes to editions, so they are frozen. */
export function createEdition(
  id: string,
  { sentry, ...fields }: EditionFields,
  texts: ClientTexts | undefined,
  { sentryDsn = '', ...settings }: EditionSettings,
  changes: Partial<ClientEdition> = {},
): ClientEdition {
  return deepFreeze({
    ...fields,
    ...(sentry && { sentry: { ...sentry, sentryDsn } }),
    ...settings,
    id,
    texts,
    ...changes,
  });
}

export function createConfiguration(
  { clients, networkClient, mapStyles, ...row }: AppConfigurationRow,
  editions: Readonly<Record<string, BuiltEdition>>,
): BuiltConfiguration {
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
