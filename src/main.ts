/*
 * Starts the app in the browser, provided that the page still holds its first frame. The locale
 * and the configuration are fetched side by side before Angular exists, because both go into the
 * providers as finished values. The initializers then run while Angular starts, and the root
 * component appears once the promises that they return have settled. A failure in any of these
 * steps ends in `showStartFailure`.
 */
import { provideHttpClient, withXhr } from '@angular/common/http';
import {
  ErrorHandler,
  inject,
  LOCALE_ID,
  provideAppInitializer,
  provideBrowserGlobalErrorListeners,
} from '@angular/core';
import { bootstrapApplication } from '@angular/platform-browser';
import { provideIonic } from './app/ionic';
import { MissingPage } from './app/missing-page';
import { pages } from './app/pages';
import { AppRootComponent } from './app/root';
import { showStartFailure } from './app/start-failure';
import { StartUp } from './app/start-up';
import { AppErrorHandler } from './core/crash-reports/app-error-handler';
import { APP_CONFIGURATION, loadAppConfiguration } from './core/editions/app-configuration';
import { Modular } from './core/editions/modular';
import { MISSING_PAGE, PAGE_TABLE, type PageEntry } from './core/navigation/page-table';
import { keepOfflineCopy } from './core/platform/offline-copy';
import { followBrowserTranslation } from './core/texts/browser-translation';
import { loadLocaleFormats } from './core/texts/locale-service';
import { Translator } from './core/texts/translator';

/**
 * A rejection of either load skips the bootstrap altogether. The initializers are called in the
 * order given, but none waits for the one before it, so they must not rely on each other's
 * results. `void` hides the promise of `keepOfflineCopy`, so the start does not wait for it.
 */
const start = () =>
  Promise.all([loadLocaleFormats(), loadAppConfiguration()])
    .then(([locale, configuration]) =>
      bootstrapApplication(AppRootComponent, {
        providers: [
          provideBrowserGlobalErrorListeners(),
          { provide: ErrorHandler, useClass: AppErrorHandler },
          // The fetch backend pauses the page while the stations of a city arrive.
          provideHttpClient(withXhr()),
          provideIonic({
            useSetInputAPI: true,
            hardwareBackButton: true,
            animated: !matchMedia('(prefers-reduced-motion: reduce)').matches,
          }),
          { provide: LOCALE_ID, useValue: locale },
          { provide: APP_CONFIGURATION, useValue: configuration },
          { provide: PAGE_TABLE, useValue: pages satisfies Record<string, PageEntry> },
          { provide: MISSING_PAGE, useValue: MissingPage },
          provideAppInitializer(() => void keepOfflineCopy()),
          provideAppInitializer(followBrowserTranslation),
          provideAppInitializer(() => inject(Modular).checkModular()),
          provideAppInitializer(() => inject(Translator).load()),
          provideAppInitializer(() => inject(StartUp).prepare()),
        ],
      }),
    )
    .catch(showStartFailure);

// On a system that is too old, `index.html` has said so in place of the first frame.
if (document.getElementById('first-frame')) void start();
