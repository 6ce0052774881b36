import { InjectionToken } from '@angular/core';
import { selectAppConfiguration } from '@environments/select-app-configuration';
import type { AppConfiguration } from '@models/client-edition';
import { findActiveClient } from './active-client';

/** The app configuration that this build runs with. */
export const APP_CONFIGURATION = new InjectionToken<AppConfiguration>('env.variables');

/** Of all records it brings only the one that this run needs: a network has dozens. */
export async function loadAppConfiguration(): Promise<AppConfiguration> {
  const { AppConfigurationList, BuildEdition } = await import('@generated/editions');
  const { networkClient, ...configuration } = selectAppConfiguration(AppConfigurationList, BuildEdition);
  const active = findActiveClient(configuration.clients);
  return active
    ? { ...configuration, activeClient: await active.load() }
    : { ...configuration, networkClient: await networkClient?.load() };
}
