import { computed, signal } from '@angular/core';
import type { PermissionStatus, PushNotificationSchema } from '@capacitor/push-notifications';
import { simulatedDevice } from '@generated/build';
import { askInTurn } from './ask-in-turn';

export interface PushListener {
  /** The push service knows this device by the id from now on. */
  registration(id: string): void;
  notification(message: string): void;
  error(message: string): void;
}

const access = signal<PermissionStatus['receive'] | undefined>(undefined);

/** The device shows no notifications of the app. Before `connectPush` has asked, nobody knows. */
export const pushIsRefused = computed(() => !!access() && access() !== 'granted');

/** Requests this device's id from the push service and hands on what it delivers. */
export async function connectPush(listener: PushListener): Promise<void> {
  if (simulatedDevice) return connectSimulatedPush(listener);
  const { PushNotifications } = await import('@capacitor/push-notifications');
  const fail = (error: unknown) => listener.error((error as Error).message);
  // One that arrives in the open app also stays on the system's list, where it can be tapped.
  const heard = new Set<string>();
  const hear = ({ id, body, data }: PushNotificationSchema) => {
    // Of a tapped notification Android hands on only the data.
    const sent = data as { message?: string; body?: string } | undefined;
    const message = body || sent?.message || sent?.body;
    if (!message || heard.has(id)) return;
    heard.add(id);
    listener.notification(message);
  };

  await PushNotifications.addListener('registration', ({ value }) =>
    firebaseToken(value).then((token) => listener.registration(token), fail),
  );
  await PushNotifications.addListener('registrationError', ({ error }) => listener.error(error));
  await PushNotifications.addListener('pushNotificationReceived', hear);
  await PushNotifications.addListener('pushNotificationActionPerformed', ({ actionId, notification }) => {
    if (actionId === 'tap') hear(notification);
  });

  const follow = async (ask: () => Promise<PermissionStatus>) => {
    try {
      const { receive } = await askInTurn(ask);
      if (receive === access()) return;
      access.set(receive);
      if (receive === 'granted') await PushNotifications.register();
    } catch (error) {
      fail(error);
    }
  };
  // The user can change the access only outside the app.
  document.addEventListener('visibilitychange', () => {
    if (!document.hidden) void follow(() => PushNotifications.checkPermissions());
  });
  await follow(() => PushNotifications.requestPermissions());
}

/** Gives this device's id back. The push service knows it no more, until it is connected again. */
export async function disconnectPush(): Promise<void> {
  if (simulatedDevice) return;
  const { PushNotifications } = await import('@capacitor/push-notifications');
  await PushNotifications.unregister();
  await (await firebaseOfIos())?.FCM.deleteInstance();
}

/** On iOS the device's token is Apple's, which Firebase exchanges for one of its own. */
async function firebaseToken(deviceToken: string): Promise<string> {
  return (await (await firebaseOfIos())?.FCM.getToken())?.token ?? deviceToken;
}

/** On Android Firebase is the device's push service itself. */
async function firebaseOfIos() {
  const { Capacitor } = await import('@capacitor/core');
  return Capacitor.getPlatform() === 'ios' ? import('@capacitor-community/fcm') : undefined;
}

/** A test speaks for the push service: `dispatchEvent(new CustomEvent('push', { detail: { registration: 'id' } }))`. */
function connectSimulatedPush(listener: PushListener): void {
  addEventListener('push', (event) => {
    for (const [name, value] of Object.entries(
      (event as CustomEvent<Record<keyof PushListener, string>>).detail,
    )) {
      listener[name as keyof PushListener](value);
    }
  });
}
