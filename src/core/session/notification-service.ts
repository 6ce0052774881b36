import { inject, Injectable } from '@angular/core';
import { toObservable } from '@angular/core/rxjs-interop';
import { skip } from 'rxjs';
import { Overlays } from '../overlays/overlays';
import { readAppVersion, readDevice } from '../platform/device-shell';
import { connectPush, disconnectPush } from '../platform/push';
import { isRefusal } from '../rest/request-error';
import { RestResource } from '../rest/rest-resource';
import { SettingsStore } from '../settings/settings-store';
import { AppStorage } from '../storage/app-storage';
import { text } from '../texts/translator';
import { ConsentStore } from './consent-store';
import { UserResource } from './user-resource';

/** Stored from the moment on in which the push service is switched on; its id for this device follows later. */
interface Registration {
  readonly registrationId?: string;
}

const registrationKey = 'pushRegistrationData';

/**
 * Tells the server which device belongs to the signed-in user, as long as the user wants notifications. Only the
 * installed app loads it, and only for editions that send some.
 */
@Injectable({ providedIn: 'root' })
export class NotificationService extends RestResource {
  private readonly userResource = inject(UserResource);
  private readonly consentStore = inject(ConsentStore);
  private readonly settings = inject(SettingsStore).settings;
  private readonly storage = inject(AppStorage);
  private readonly overlays = inject(Overlays);

  private readonly settingsChanged = toObservable(this.settings).pipe(skip(1));
  private told = Promise.resolve();
  private isSigningOut = false;

  async onAppInit(): Promise<void> {
    this.userResource.userLogin.subscribe(() => void this.keepRegistered());
    this.settingsChanged.subscribe(() => void this.updateRegistration());
    // The push service is Google's. A consent that is withdrawn takes effect with a restart, which is now.
    if (!this.consentStore.hasGoogleConsent()) return this.updateRegistration();
    await this.storage.update(registrationKey, (stored) => stored ?? {});
    await connectPush({
      registration: (registrationId) =>
        void this.storage.set(registrationKey, { registrationId }).then(() => this.updateRegistration()),
      notification: (message) =>
        this.overlays.tell({ title: text('Benachrichtigung'), message, confirm: text('OK') }),
      error: (message) => console.log(`Push on Error: ${message}`),
    });
  }

  /** Takes the device off the server's list before its user signs out; a failure keeps nobody from that. */
  async clearPushNotification(): Promise<void> {
    this.isSigningOut = true;
    if (!this.settings().pushNotificationsEnabled) return;
    await this.inTurn(async () => {
      const registration = await this.storage.get<Registration>(registrationKey);
      if (registration?.registrationId) await this.delete(registration.registrationId);
    });
  }

  /** For a user who has signed in, or could not sign out. */
  async keepRegistered(): Promise<void> {
    this.isSigningOut = false;
    await this.updateRegistration();
  }

  /** Tells the server what holds for the user on this device. */
  private updateRegistration(): Promise<void> {
    return this.inTurn(async () => {
      const registration = await this.storage.get<Registration>(registrationKey);
      if (!registration) return;
      const { registrationId: id } = registration;
      const mayUsePush = this.consentStore.hasGoogleConsent();
      if (id && this.userResource.isAuthenticated && !this.isSigningOut) {
        const wantsPush = mayUsePush && this.settings().pushNotificationsEnabled;
        await (wantsPush ? this.register(id) : this.delete(id));
      }
      if (mayUsePush) return;
      await disconnectPush();
      // Last: with the record, the next start tries again what has failed.
      await this.storage.remove(registrationKey);
    });
  }

  /** The server hears one thing after the other, so that the last one holds. */
  private inTurn(work: () => Promise<void>): Promise<void> {
    return (this.told = this.told
      .then(work)
      .catch((error: unknown) =>
        console.log('Failed to register device with api', (error as Error).message),
      ));
  }

  private async register(registrationId: string): Promise<void> {
    const [device, app] = await Promise.all([readDevice(), readAppVersion()]);
    await this.call('addPushDevice', {
      context: 'contract',
      isChange: false,
      form: {
        deviceId: registrationId,
        registrationType: 'FCM',
        registrationId,
        enabled: true,
        enabledTimestamp: Math.floor(Date.now() / 1000),
        device_platformName: device.platform,
        device_platformVersion: device.osVersion,
        device_manufacturer: device.manufacturer,
        device_model: device.model,
        device_appVersion: app.version || 'Fake version id',
        applicationId: 5,
      },
    });
  }

  private async delete(deviceId: string): Promise<void> {
    await this.call('deletePushDevice', {
      context: 'contract',
      query: { deviceId },
      form: {},
      isChange: false,
    }).catch((error: unknown) => {
      // A device that it doesn't know is off its list, too.
      if (!isRefusal(error)) throw error;
    });
  }
}
