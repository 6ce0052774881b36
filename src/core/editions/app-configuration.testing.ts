import { APP_CONFIGURATION, loadAppConfiguration } from './app-configuration';

/** Unit tests run with the configuration of the default edition, unless they provide another. */
export default [{ provide: APP_CONFIGURATION, useValue: await loadAppConfiguration() }];
