import type { PushNotificationSchema } from '@capacitor/push-notifications';
import { simulatedDevice } from '@generated/editions';

export interface PushListener {
  /** The push service knows this device by the id from now on. */
  registration(id: string): void;
  notification(message: string): void;
  error(message: string): void;
}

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
  try {
    const { receive } = await PushNotifications.requestPermissions();
    if (receive === 'granted') await PushNotifications.register();
  } catch (error) {
    fail(error);
  }
}

/** On iOS the device's token is Apple's, which Firebase exchanges for one of its own. */
async function firebaseToken(deviceToken: string): Promise<string> {
  const { Capacitor } = await import('@capacitor/core');
  if (Capacitor.getPlatform() !== 'ios') return deviceToken;
  const { FCM } = await import('@capacitor-community/fcm');
  return (await FCM.getToken()).token;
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
