import { computed, signal } from '@angular/core';
import type { PermissionStatus, PushNotificationSchema } from '@capacitor/push-notifications';
import { simulatedDevice } from '@generated/build';
import { localStore } from '../storage/local-store';
import { askInTurn } from './ask-in-turn';

export interface PushListener {
  /** The push service knows this device by the id from now on. */
  registration(id: string): void;
  /** Resolves when the user has read it. */
  notification(message: string): Promise<void>;
  error(message: string): void;
}

const access = signal<PermissionStatus['receive'] | undefined>(undefined);

/** The device shows no notifications of the app. Before `connectPush` has asked, nobody knows. */
export const pushIsRefused = computed(() => !!access() && access() !== 'granted');

const readTapsKey = 'readNotifications';
const mostReadTaps = 50;

/** The tapped notifications that have been read, by their ids. The newest stands first. */
const readTaps = (): string[] => localStore.getItem(readTapsKey)?.split(' ') ?? [];

/** Requests this device's id from the push service and hands on what it delivers. */
export async function connectPush(listener: PushListener): Promise<void> {
  if (simulatedDevice) return connectSimulatedPush(listener);
  const [{ Capacitor }, { PushNotifications }] = await Promise.all([
    import('@capacitor/core'),
    import('@capacitor/push-notifications'),
  ]);
  const fail = (error: unknown) => listener.error((error as Error).message);
  // One that arrives in the open app also stays on the system's list, where it can be tapped.
  const heard = new Map<string, Promise<void>>();
  const hear = async ({ id, body, data }: PushNotificationSchema) => {
    // Of a tapped notification Android hands on only the data.
    const sent = data as { message?: string; body?: string } | undefined;
    const message = body || sent?.message || sent?.body;
    if (!message) return;
    if (!heard.has(id)) heard.set(id, listener.notification(message));
    await heard.get(id);
  };
  // Android repeats a tap whenever the user opens the app after its memory was cleared.
  const hearOnce = async (notification: PushNotificationSchema) => {
    if (readTaps().includes(notification.id)) return;
    await hear(notification);
    localStore.setItem(readTapsKey, [notification.id, ...readTaps()].slice(0, mostReadTaps).join(' '));
  };
  // An iPhone doesn't, and may give the id of an earlier notification to a new one.
  const hearTap = Capacitor.getPlatform() === 'android' ? hearOnce : hear;

  await PushNotifications.addListener('registration', ({ value }) =>
    firebaseToken(value).then((token) => listener.registration(token), fail),
  );
  await PushNotifications.addListener('registrationError', ({ error }) => listener.error(error));
  await PushNotifications.addListener('pushNotificationReceived', (notification) => void hear(notification));
  await PushNotifications.addListener('pushNotificationActionPerformed', ({ actionId, notification }) => {
    if (actionId === 'tap') void hearTap(notification);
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
      void listener[name as keyof PushListener](value);
    }
  });
}
