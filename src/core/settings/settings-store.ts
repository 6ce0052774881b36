import { inject, Injectable, signal } from '@angular/core';
import { type MapStyle, MapStyles } from '@models/map-style';
import { AppEntryScreen, EmployeeEntryScreen, EmployerEntryScreen, MapType } from '@models/session-enums';
import { ClientResource } from '../editions/client-resource';
import { EventBus } from '../events';
import { AppStorage } from '../storage/app-storage';

export interface AppSettings {
  readonly mapStyle: MapStyle;
  readonly appEntryScreen: AppEntryScreen | EmployerEntryScreen | EmployeeEntryScreen;
  readonly mapControls: boolean;
  readonly mapType: MapType;
  readonly allowInAppBrowser: boolean;
  readonly pushNotificationsEnabled: boolean;
}

const storageKey = 'settings';

const roleEntryScreens: readonly string[] = [
  ...Object.values(EmployerEntryScreen),
  ...Object.values(EmployeeEntryScreen),
];

/** What the user has set for this device, over the defaults. */
@Injectable({ providedIn: 'root' })
export class SettingsStore {
  private readonly storage = inject(AppStorage);

  private readonly current = signal<AppSettings>({
    mapStyle: inject(ClientResource).config.mapStyles?.[0] ?? MapStyles.SILVER,
    appEntryScreen: AppEntryScreen.MAP,
    mapControls: false,
    mapType: MapType.ROADMAP,
    allowInAppBrowser: false,
    pushNotificationsEnabled: true,
  });
  readonly settings = this.current.asReadonly();

  /** Resolves once the stored settings are known. */
  readonly ready = this.storage
    .get<Partial<AppSettings>>(storageKey)
    .then((stored) => this.current.update((defaults) => ({ ...defaults, ...stored })));

  constructor() {
    // A start screen that only the former user's role has gives way to the map.
    inject(EventBus).subscribe('user:cleared', () => {
      if (roleEntryScreens.includes(this.settings().appEntryScreen))
        this.saveSettings({ appEntryScreen: AppEntryScreen.MAP });
    });
  }

  saveSettings(changes: Partial<AppSettings>): void {
    this.current.update((settings) => ({ ...settings, ...changes }));
    void this.storage.set(storageKey, this.settings());
  }
}
