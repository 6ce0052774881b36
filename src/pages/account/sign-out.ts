/*
 * Builds the action for signing out: a question, the logout on the server, then the one on the
 * device. Push messages are cleared before the server ends the login, and registered again if that
 * fails.
 */
import { inject, Injector } from '@angular/core';
import { ClientResource } from '@core/editions/client-resource';
import { type Action, action } from '@core/overlays/action';
import { Overlays } from '@core/overlays/overlays';
import { PlatformService } from '@core/platform/platform-service';
import { UserResource } from '@core/session/user-resource';
import { text } from '@core/texts/translator';

/** Asks, ends the login on the server and only then on the device. Declared as a field of a component. */
export function signOut(): Action {
  const clientResource = inject(ClientResource);
  // Kept because inject() no longer works after an await, when the notification service is
  // fetched.
  const injector = inject(Injector);
  const overlays = inject(Overlays);
  const platform = inject(PlatformService);
  const userResource = inject(UserResource);

  async function findNotifications() {
    // In a browser, or with the feature off, the module is not even loaded.
    if (!platform.isDevice || !clientResource.isFeaturePushNotificationsEnabled()) return undefined;
    const { NotificationService } = await import('@core/session/notification-service');
    return injector.get(NotificationService);
  }

  return action({
    mayRepeat: true,
    confirm: () =>
      overlays.ask({
        title: text('Abmelden bestätigen'),
        message: text('Wollen Sie sich wirklich abmelden?'),
        confirm: text('Abmelden'),
      }),
    send: async () => {
      // A service that can't be loaded does not keep the user from signing out.
      const notifications = await findNotifications().catch(() => undefined);
      await notifications?.clearPushNotification();
      try {
        await userResource.logoutAndInvalidateToken();
      } catch (error) {
        void notifications?.keepRegistered();
        // Thrown on so that the action counts as failed and the login on the device stays.
        throw error;
      }
    },
    success: text('Sie haben sich erfolgreich abgemeldet.'),
    apply: () => userResource.logout(),
    failure: text('Leider trat ein Fehler auf. Versuchen Sie es später erneut.'),
  });
}
