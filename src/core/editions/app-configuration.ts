import { InjectionToken } from '@angular/core';
import { AppConfigurationList, BuildEdition } from '@generated/editions';
import { selectAppConfiguration } from '@environments/select-app-configuration';
import type { AppConfiguration } from '@models/client-edition';

/** The app configuration that this build runs with. */
export const APP_CONFIGURATION = new InjectionToken<AppConfiguration>('env.variables', {
  providedIn: 'root',
  factory: () => selectAppConfiguration(AppConfigurationList, BuildEdition),
});
