/*
 * Holds this device's settings in a signal that begins with defaults and takes over the stored
 * values once they have been read. Whatever comes out of storage passes through a table of checks
 * first, both at the start and when a change is merged into it. A change reaches the signal at
 * once and storage in the background. The start screen is read through a getter that weighs the
 * choice against the current consent.
 */
import { inject, Injectable, signal } from '@angular/core';
import { type MapStyle, MapStyles } from '@models/map-style';
import { AppEntryScreen, EmployeeEntryScreen, EmployerEntryScreen, MapType } from '@models/session-enums';
import { ClientResource } from '../editions/client-resource';
import { EventBus } from '../events';
import { isRecord } from '../rest/envelope';
import { ConsentStore } from '../session/consent-store';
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

/**
 * `includes` compares without conversion, so the string 'true' or the number 1 is no flag.
 */
const isOneOf = (values: readonly unknown[]) => (value: unknown) => values.includes(value);
const isFlag = isOneOf([true, false]);

/** A stored value that fails its check counts as unset. */
const checks: Readonly<Record<keyof AppSettings, (value: unknown) => boolean>> = {
  mapStyle: (value) => isRecord(value) && typeof value['name'] === 'string' && Array.isArray(value['style']),
  appEntryScreen: isOneOf([...Object.values(AppEntryScreen), ...roleEntryScreens]),
  mapControls: isFlag,
  mapType: isOneOf(Object.values(MapType)),
  allowInAppBrowser: isFlag,
  pushNotificationsEnabled: isFlag,
};

/**
 * Nothing stored gives an empty object, and spreading that changes nothing. A name without a check
 * is dropped like a bad value: `{ mapControls: 1, foo: true }` becomes `{}`.
 */
const toSettings = (stored: unknown): Partial<AppSettings> =>
  Object.fromEntries(
    Object.entries(stored ?? {}).filter(([name, value]) => checks[name as keyof AppSettings]?.(value)),
  );

/** What the user has set for this device, over the defaults. */
@Injectable({ providedIn: 'root' })
export class SettingsStore {
  /**
   * Field initialisers run from top to bottom, so this and `current` must stand above `ready`,
   * which uses both.
   */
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
  private readonly consentStore = inject(ConsentStore);

  /** Resolves once the stored settings are known. */
  readonly ready = this.storage
    .get(storageKey)
    .then((stored) => this.current.update((defaults) => ({ ...defaults, ...toSettings(stored) })));

  constructor() {
    // A start screen that only the former user's role has gives way to the map.
    inject(EventBus).subscribe('user:cleared', () => {
      if (roleEntryScreens.includes(this.settings().appEntryScreen))
        this.saveSettings({ appEntryScreen: AppEntryScreen.MAP });
    });
  }

  /** Without its consent there is no map. The choice itself stays for the day on which there is. */
  get entryScreen(): AppSettings['appEntryScreen'] {
    // Consent is asked for at each call, so the map comes back without another save once it has
    // been given.
    const { appEntryScreen } = this.settings();
    const lacksMap = appEntryScreen === AppEntryScreen.MAP && !this.consentStore.hasGoogleConsent();
    return lacksMap ? AppEntryScreen.LIST : appEntryScreen;
  }

  saveSettings(changes: Partial<AppSettings>): void {
    this.current.update((settings) => ({ ...settings, ...changes }));
    // Merges into what is stored rather than writing the whole signal, so defaults that the user
    // never chose are not stored as choices. Nobody waits for the write.
    void this.storage.update(storageKey, (stored) => ({ ...toSettings(stored), ...changes }));
  }
}
