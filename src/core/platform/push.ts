import { simulatedDevice } from '@generated/editions';

export interface PushListener {
  /** The push service knows this device by the id from now on. */
  registration(id: string): void;
  notification(message: string): void;
  error(message: string): void;
}

/** Asks the push service for this device's id and hands on what it delivers. */
export async function connectPush(listener: PushListener): Promise<void> {
  if (simulatedDevice) return connectSimulatedPush(listener);
  const { PushNotifications } = await import('@capacitor/push-notifications');
  await PushNotifications.addListener('registration', ({ value }) => listener.registration(value));
  await PushNotifications.addListener('pushNotificationReceived', ({ body = '' }) =>
    listener.notification(body),
  );
  await PushNotifications.addListener('registrationError', ({ error }) => listener.error(error));
  if ((await PushNotifications.requestPermissions()).receive === 'granted')
    await PushNotifications.register();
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
