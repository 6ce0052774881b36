/*
 * Builds the rows of the settings page from what the edition, the login, the device and the given
 * consents allow, and writes a change straight to its store. Choice rows name a field of the
 * settings, read through valueOf and written through save. Consent rows carry their own save
 * function, because the Google and Sentry consents live in the consent store and need a further
 * step afterwards. Both lists are made once when the page is created, so a change of login or
 * consent shows in them only after the page is created anew.
 */
import { Component, inject, signal } from '@angular/core';
import { ColonPipe } from '@core/texts/colon-pipe';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { IonToggle } from '@ionic/angular/ion-toggle';
import { ConsentSwitch } from '@components/consent-switch';
import { NoteAlertComponent } from '@components/note-alert';
import { PageHeader } from '@components/page-header';
import { CrashReportService } from '@core/crash-reports/crash-report-service';
import { ClientResource } from '@core/editions/client-resource';
import { EventBus } from '@core/events';
import { Overlays } from '@core/overlays/overlays';
import { readAppVersion } from '@core/platform/device-shell';
import { PlatformService } from '@core/platform/platform-service';
import { pushIsRefused } from '@core/platform/push';
import { type AppSettings, SettingsStore } from '@core/settings/settings-store';
import { ConsentStore } from '@core/session/consent-store';
import { UserResource } from '@core/session/user-resource';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe, Translator } from '@core/texts/translator';
import { ConsentType } from '@models/consent-type';
import type { IconName } from '@models/icon-names';
import { type MapStyle, MapStyles } from '@models/map-style';
import { AppEntryScreen, EmployeeEntryScreen, EmployerEntryScreen, MapType } from '@models/session-enums';

/** Start screens, map types and colour styles; all are named by a key. */
type Option = string | MapStyle;

/**
 * The field is limited to settings that are picked from a list, and serves as the key for save and
 * valueOf.
 */
interface ChoiceRow {
  readonly field: 'appEntryScreen' | 'mapType' | 'mapStyle';
  readonly icon: IconName;
  readonly label: string;
  readonly options: readonly Option[];
}

interface ConsentRow {
  readonly kind: ConsentType;
  readonly icon: IconName;
  readonly label: string;
  /** Key of its long description. */
  readonly description: string;
  /**
   * The state when the rows were built; saving does not change it.
   */
  readonly isOn: boolean;
  /** Why it has no effect while it is on. */
  obstacle?(): string | undefined;
  save(isOn: boolean): void;
}

/** What the user may set for this device; every change holds at once. */
@Component({
  selector: 'user-settings',
  imports: [
    ColonPipe,
    ConsentSwitch,
    IonButton,
    IonContent,
    IonSelect,
    IonSelectOption,
    IonToggle,
    NoteAlertComponent,
    PageHeader,
    TranslatePipe,
  ],
  templateUrl: './user-settings.html',
  styleUrl: './user-settings.css',
})
export default class UserSettingsComponent {
  private readonly clientResource = inject(ClientResource);
  private readonly clientText = inject(ClientTextPipe);
  private readonly consentStore = inject(ConsentStore);
  private readonly crashReports = inject(CrashReportService);
  private readonly events = inject(EventBus);
  private readonly overlays = inject(Overlays);
  private readonly platform = inject(PlatformService);
  private readonly settingsStore = inject(SettingsStore);
  private readonly translator = inject(Translator);
  private readonly userResource = inject(UserResource);

  protected readonly settings = this.settingsStore.settings;
  /**
   * Read once and needed by both lists, so it must stand above them, as must settings and the
   * services; fields are set from top to bottom.
   */
  protected readonly isGoogleEnabled = this.consentStore.hasGoogleConsent() === true;
  protected readonly choices = this.listChoices();
  protected readonly consents = this.listConsents();
  protected readonly version = signal<Awaited<ReturnType<typeof readAppVersion>> | undefined>(undefined);

  constructor() {
    // Outside a device the version stays undefined; on one it arrives after the component has been
    // created.
    if (this.platform.isDevice) void readAppVersion().then((version) => this.version.set(version));
  }

  /**
   * Field ties the value to the type of the very setting that is saved.
   */
  protected save<Field extends keyof AppSettings>(field: Field, value: AppSettings[Field]): void {
    this.settingsStore.saveSettings({ [field]: value });
  }

  /**
   * The entry screen comes from the store's own entryScreen and not from the raw field; the map
   * fields are read as they are in the settings.
   */
  protected valueOf({ field }: ChoiceRow): Option {
    return field === 'appEntryScreen' ? this.settingsStore.entryScreen : this.settings()[field];
  }

  /** The key of an option's label. */
  protected readonly nameOf = (option: Option) => (typeof option === 'string' ? option : option.name);
  /** A stored style is a copy of the one that is offered. */
  protected readonly isSame = (one?: Option, other?: Option) =>
    !!one && !!other && this.nameOf(one) === this.nameOf(other);

  /** A short description of the edition's own, or the full one. */
  protected getDescription(key: string): { isShort: boolean; text: string } {
    // PrivacyGoogleUsageText becomes PrivacyGoogleUsageShortText. Only the ending is replaced, so
    // a description key must end in Text to have a short form of its own.
    const shortKey = key.replace(/Text$/, 'ShortText');
    const isShort = this.clientText.hasText(shortKey);
    return { isShort, text: this.clientText.word(isShort ? shortKey : key) };
  }

  protected openDescription({ description, label, kind }: ConsentRow): void {
    void this.overlays.openModal('setting-detail', {
      key: description,
      title: label,
      attachmentKey: kind,
    });
  }

  private listChoices(): readonly ChoiceRow[] {
    const entryScreen: ChoiceRow = {
      field: 'appEntryScreen',
      icon: 'lm-home',
      label: text('Startbildschirm'),
      options: this.listEntryScreens(),
    };
    // An edition without mapStyles offers SILVER alone; an empty list would stay empty, as only
    // null and undefined are replaced.
    const map: readonly ChoiceRow[] = [
      {
        field: 'mapType',
        icon: 'lm-map',
        label: text('Kartenansicht'),
        options: Object.values(MapType),
      },
      {
        field: 'mapStyle',
        icon: 'color-palette',
        label: text('Farbstil für Karte'),
        options: this.clientResource.config.mapStyles ?? [MapStyles.SILVER],
      },
    ];
    const isForDrivers = this.clientResource.isDriverApp();
    // A driver app with Google consent gets all three rows, one without it the entry screen alone;
    // another app without the consent gets none.
    return [...(isForDrivers ? [entryScreen] : []), ...(this.isGoogleEnabled ? map : [])];
  }

  private listEntryScreens(): readonly AppSettings['appEntryScreen'][] {
    const { isAuthenticated } = this.userResource;
    const hasHomechargers = this.clientResource.getEnableHomechargerOverview();
    const { HOMECHARGER_OVERVIEW, EMPLOYEE_CODES, EMPLOYEE_OVERVIEW } = EmployerEntryScreen;
    // A signed-in employer with home chargers but no invitation codes gets the general screens,
    // then HOMECHARGER_OVERVIEW and EMPLOYEE_OVERVIEW. Without Google consent the map is left out.
    // The employee's home charger screen comes from an enum of its own.
    return [
      ...Object.values(AppEntryScreen).filter(
        (screen) => screen !== AppEntryScreen.MAP || this.isGoogleEnabled,
      ),
      ...(isAuthenticated && this.userResource.isEmployer
        ? [
            ...(hasHomechargers ? [HOMECHARGER_OVERVIEW] : []),
            ...(this.clientResource.getEmployerInvitationCodesEnabled() ? [EMPLOYEE_CODES] : []),
            EMPLOYEE_OVERVIEW,
          ]
        : []),
      ...(isAuthenticated && this.userResource.isEmployee() && hasHomechargers
        ? [EmployeeEntryScreen.HOMECHARGER_OVERVIEW]
        : []),
    ];
  }

  private listConsents(): readonly ConsentRow[] {
    const offersPush =
      this.userResource.isAuthenticated &&
      this.platform.isDevice &&
      this.clientResource.isFeaturePushNotificationsEnabled();
    // Each row hangs on a condition by &&; where it fails, its false, null or undefined stays in
    // the array until the filter at the end.
    const rows: readonly (ConsentRow | false | null | undefined)[] = [
      this.consentStore.hasRequiredConsent() && {
        kind: ConsentType.GOOGLE_CONSENT,
        icon: 'lm-compass',
        label: this.clientText.word(text('Nutzung von Google Maps')),
        description: 'PrivacyGoogleUsageText',
        isOn: this.isGoogleEnabled,
        save: (isOn) => {
          this.consentStore.setGoogleConsent(isOn);
          // The map service comes and goes with a new start only.
          this.events.publish('dataprivacy:accepted');
        },
      },
      this.clientResource.getInAppBrowserConsentEnabled() && {
        kind: ConsentType.EXTERNAL_CONSENT,
        icon: 'lm-browser',
        label: this.translator.translate(text('Zustimmung zur Anzeige externer Inhalte')),
        description: 'PrivacyExternalLinksText',
        isOn: this.settings().allowInAppBrowser,
        save: (isOn) => this.save('allowInAppBrowser', isOn),
      },
      this.clientResource.activeClient?.sentry?.sentryIsActive && {
        kind: ConsentType.SENTRY_CONSENT,
        icon: 'bug',
        label: this.clientText.word(text('Fehleranalyse')),
        description: 'PrivacySentryUsageText',
        isOn: this.consentStore.hasSentryConsent() === true,
        // The consent is stored before the crash reporting is told to update, so that the update
        // can go by the new value.
        save: (isOn) => {
          this.consentStore.setSentryConsent(isOn);
          void this.crashReports.updateSentryStatus();
        },
      },
      offersPush && {
        kind: ConsentType.PUSH_NOTIFICATION,
        icon: 'lm-notifications',
        label: this.clientText.word(text('Push-Benachrichtigungen aktivieren')),
        description: 'PrivacyPushNotificationText',
        isOn: this.settings().pushNotificationsEnabled,
        // A function, so that each call looks at the settings of that moment and not at those when
        // the row was built.
        obstacle: () => this.findPushObstacle(),
        save: (isOn) => this.save('pushNotificationsEnabled', isOn),
      },
    ];
    // Drops the conditions that failed; TypeScript infers from the test that only rows are left.
    return rows.filter((row) => !!row);
  }

  /**
   * Looks for reasons in a fixed order and names the first: with Google off and push refused by
   * the device, only the Google one is given. While push is off there is nothing to explain.
   */
  private findPushObstacle(): string | undefined {
    if (!this.settings().pushNotificationsEnabled) return undefined;
    if (!this.isGoogleEnabled)
      return text('Es kommen keine Benachrichtigungen, weil die Google-Dienste ausgeschaltet sind.');
    return pushIsRefused()
      ? text(
          'Es kommen keine Benachrichtigungen, weil Ihr Gerät sie dieser App nicht erlaubt. Sie können das in den Einstellungen des Geräts ändern.',
        )
      : undefined;
  }
}
