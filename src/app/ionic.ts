import { provideAppInitializer } from '@angular/core';
import { AngularDelegate, ConfigToken } from '@ionic/angular/common';
import { initialize, type IonicConfig } from '@ionic/core/components';

/**
 * Sets Ionic up. Its own `provideIonicAngular` would put Angular's router, modals and popovers into the main script;
 * the app has no routes, and `Overlays` loads the other two when they are used.
 */
export const provideIonic = (config: IonicConfig & { readonly useSetInputAPI: boolean }) => [
  { provide: ConfigToken, useValue: config },
  AngularDelegate,
  provideAppInitializer(() => {
    // Without this class Ionic hides its elements until a loader, which the app has not, marks them as ready.
    document.documentElement.classList.add('ion-ce');
    initialize(config);
  }),
];
