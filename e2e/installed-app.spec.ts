/*
 * Runs the app in a browser as if it were installed on Android or iOS, with `NativeShell` in the
 * place of the native side. Its `handlers` answer the plugin calls of the app, `calls` lists those
 * made so far, and `send` delivers an event to the app's listeners. The shell is set up before the
 * app opens, because the app calls plugins from its start. It belongs to the test and not to the
 * page, so its handlers and recorded calls outlast a reload, which serves as a restart of the app.
 * Plugin calls arrive some time after their cause, so their number is mostly polled.
 */
import type { Route } from '@playwright/test';
import { examples } from '../demo/stations.ts';
import { type App, button, expect, test } from './app.ts';
import { NativeShell, refuse } from './native-shell.ts';

/**
 * Returns only when the success message shows, so that what follows does not run into a sign-in
 * that is still under way.
 */
const signIn = async (app: App, name = 'fahrer') => {
  await app.signIn(name);
  await expect(app.toast).toContainText('erfolgreich angemeldet');
};

test('the splash screen gives way to the first page, and the back button leads out of the app', async ({
  app,
  page,
}) => {
  const shell = await NativeShell.around(page, 'android');
  await app.open();
  await expect.poll(() => shell.calls('SplashScreen.hide')).toHaveLength(1);
  // Without a listener, Android does not pass the button on to the app.
  await expect.poll(() => shell.calls('App.backButton')).not.toEqual([]);
  // On the first page the button does not leave at once: the app asks, and `exitApp` is called
  // after the confirmation.
  await app.pressBack();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Beenden' }).click();
  await expect.poll(() => shell.calls('App.exitApp')).toHaveLength(1);
});

test('the splash screen does not cover that the web view is too old', async ({ page }) => {
  const shell = await NativeShell.around(page, 'android');
  // Takes away a function that older web views lack, before the app's own scripts run. The message
  // about the old web view is of use only if the splash screen goes away as well.
  await page.addInitScript(() => Object.assign(Promise, { withResolvers: undefined }));
  await page.goto('/');
  await expect(page.getByRole('alert')).toContainText('ist zu alt für diese App');
  await expect.poll(() => shell.calls('SplashScreen.hide')).toHaveLength(1);
});

test.describe('the scanner', () => {
  // Set anew before each test. The helpers below read the variable when they are called, so they
  // always reach the current shell.
  let shell: NativeShell;
  const scans = () => shell.calls('CapacitorBarcodeScanner.scanBarcode');
  // Counts relative to the scans made before, so it can be used several times in a test. It
  // returns once the scanner has been called, not when the app has dealt with the result, so the
  // caller has to wait for that.
  const scan = async (app: App, handler: () => object) => {
    const before = scans().length;
    shell.handlers['CapacitorBarcodeScanner.scanBarcode'] = handler;
    await app.current.getByRole('button', { name: 'Scan Code' }).click();
    await expect.poll(scans).toHaveLength(before + 1);
  };

  test.beforeEach(async ({ app, page }) => {
    shell = await NativeShell.around(page, 'ios');
    await app.open('quillon', '#/transaction/start');
  });

  test('opens with what iOS demands, and its short link is followed over plain HTTP and back', async ({
    app,
  }) => {
    // The scanned link and the first target are http, while both entries are keyed by https. The
    // way is thus from the short link to its www host and from there to the page of the charging
    // point, with http replaced by https at each step.
    shell.redirections
      .set('https://ladepunkt.example/frei', 'http://www.ladepunkt.example/frei')
      .set('https://www.ladepunkt.example/frei', `https://laden.example/#/${examples.free}`);
    await scan(app, () => ({ ScanResult: 'http://ladepunkt.example/frei' }));
    await expect(app.current).toContainText(examples.free);
    // `toMatchObject` leaves room for further options, and the instructions may be any text.
    expect(scans()[0].options).toMatchObject({
      hint: 0,
      scanButton: false,
      scanInstructions: expect.any(String),
      cameraDirection: 1,
      scanOrientation: 3,
    });
  });

  // An iPhone's HTTP client ends the app when it is given another kind of URL.
  test('requests nothing but web pages, wherever a code leads', async ({ app }) => {
    shell.redirections.set('https://ladepunkt.example/frei', 'data:,frei');
    await scan(app, () => ({ ScanResult: 'https://ladepunkt.example/frei' }));
    await expect(app.toast).toContainText('konnte der QR-Code nicht gelesen werden');
    // The one request is for the scanned link itself. The data URL it redirects to must not be
    // requested, so a count of 2 would be a failure.
    expect(shell.calls('CapacitorHttp.get')).toHaveLength(1);
  });

  test('says nothing of a cancel, and asks for a refused camera', async ({ app }) => {
    // The first refusal is the cancel, the second the refused camera.
    await scan(app, refuse('OS-PLUG-BARC-0006'));
    await scan(app, refuse('OS-PLUG-BARC-0007'));
    // A message about the cancelled scan would show before this one.
    expect(await app.toast.evaluate((toast) => Reflect.get(toast, 'message') as string)).toContain(
      'Nutzung der Kamera',
    );
  });

  test('tells of its failure', async ({ app }) => {
    await scan(app, refuse('OS-PLUG-BARC-0004'));
    await expect(app.toast).toContainText('Das Scannen hat nicht geklappt.');
  });

  test('does not blame the code on the sticker for the missing network', async ({ app, backend, page }) => {
    // The link cannot be resolved because the request fails, which says nothing about the code
    // itself.
    shell.handlers['CapacitorHttp.get'] = refuse('NSURLErrorDomain');
    // A response would prove that there is one.
    await page.route(`${backend.root}/**`, (route) => route.abort());
    await shell.send('Network.networkStatusChange', { data: { connected: false, connectionType: 'none' } });
    const strip = page.getByText('keine Internetverbindung');
    await expect(strip).toBeVisible();
    // Still not connected, but now with a type of connection. The strip stays, and yet the scan
    // below is carried out and its failure is put down to the server.
    await shell.send('Network.networkStatusChange', {
      data: { connected: false, connectionType: 'cellular' },
    });
    await scan(app, () => ({ ScanResult: 'https://ladepunkt.example/frei' }));
    await expect(app.toast).toContainText('Der Server ist gerade nicht erreichbar.');
    await expect(strip).toBeVisible();
  });
});

test('the chip on a sticker leads to its charging point, also where others lead out of the app', async ({
  app,
  page,
}) => {
  const shell = await NativeShell.around(page, 'android');
  shell.redirections.set('https://ladepunkt.example/frei', `https://laden.example/#/${examples.free}`);
  await app.open('velmara', '#/transaction/start', { fields: { velmara: { adhocForward: true } } });
  // The first link names the charging point directly, the second reaches it through the
  // redirection above.
  for (const link of [`https://laden.example/${examples.free}`, 'https://ladepunkt.example/frei']) {
    await shell.touchTag(link);
    await expect(app.current).toContainText(examples.free);
    await app.current.getByRole('button', { name: 'Zurück' }).click();
    // The page has to be left before the next tag, or its content would pass for the result of
    // that tag.
    await expect(app.title('Ladepunkt direkt wählen')).toBeVisible();
  }
});

// In both cases the event says `connected: false`, and only the type differs.
for (const [connectionType, reason] of [
  ['cellular', 'has not checked yet'],
  ['none', 'has overlooked while it saved power'],
]) {
  test(`a start over a network that Android ${reason} counts as sent`, async ({ app, page }) => {
    const shell = await NativeShell.around(page, 'android');
    await app.open();
    await signIn(app);
    await app.goTo(`#/evse/${examples.free}`);
    const start = button(app.current, 'Kostenpflichtig starten');
    // The charging point has to be loaded before the network is reported as gone, so that only the
    // start is affected.
    await expect(start).toBeEnabled();
    await app.loseResponse('startEmobilityTransaction');
    await shell.send('Network.networkStatusChange', { data: { connected: false, connectionType } });
    await start.click();
    // The app must not trust the report and claim that nothing was sent. The request may have
    // reached the charger and begun a session that costs money, so the message leaves the outcome
    // open.
    await expect(app.toast).toContainText('Der Start wurde nicht bestätigt.');
    // Only the start loses its response. In the scanner's test, where each request to the backend
    // is aborted, the strip stays.
    await expect(page.getByText('keine Internetverbindung')).toBeHidden();
  });
}

test('the questions for position and notifications come one after the other', async ({ app, page }) => {
  const shell = await NativeShell.around(page, 'android');
  // Holds one function for each question that is open. Calling it is the user's answer.
  const answers: (() => void)[] = [];
  // Serves both plugins, so the answer has the fields of both: `receive` for notifications, the
  // other two for the position.
  const ask = () =>
    new Promise<object>((resolve) =>
      answers.push(() => resolve({ receive: 'granted', location: 'granted', coarseLocation: 'granted' })),
    );
  shell.handlers['Geolocation.checkPermissions'] = () => ({ location: 'prompt', coarseLocation: 'prompt' });
  shell.handlers['Geolocation.requestPermissions'] = ask;
  shell.handlers['PushNotifications.requestPermissions'] = ask;
  await app.open('sonnfeld');
  // From here on, each would ask at once.
  for (const last of ['Geolocation.checkPermissions', 'PushNotifications.pushNotificationActionPerformed'])
    await expect.poll(() => shell.calls(last)).not.toEqual([]);
  await expect.poll(() => answers).toHaveLength(1);
  // The second question may come only after this answer. If both were asked at once, a phone could
  // drop one of them or lay it over the other.
  answers[0]();
  await expect.poll(() => answers).toHaveLength(2);
});

test('an iPhone that asks for the position each time has not refused it', async ({ app, page }) => {
  const shell = await NativeShell.around(page, 'ios');
  // The handlers read this variable at each call, so an assignment is enough to change the setting
  // of the phone.
  let location = 'denied';
  const tell = () => ({ location, coarseLocation: location });
  shell.handlers['Geolocation.checkPermissions'] = tell;
  // It shows no question after a refusal.
  shell.handlers['Geolocation.requestPermissions'] = () =>
    location === 'denied' ? tell() : { location: 'granted', coarseLocation: 'granted' };
  await app.open();
  await expect(app.toast).toContainText('Bitte erlauben Sie die Nutzung der Ortungsdienste');
  // From here on the check says "prompt" even after a granted request, as on a phone that asks
  // each time. The app has to go by the answer to its request, not by the check alone.
  location = 'prompt';
  await app.current.getByRole('button', { name: 'Zu meiner Position' }).click();
  await expect.poll(() => shell.calls('Geolocation.getCurrentPosition')).toHaveLength(1);
  // Refused the next time, the position of before is not the present one.
  location = 'denied';
  await app.current.getByRole('button', { name: 'Zu meiner Position' }).click();
  // The position found a moment ago is not offered in its place.
  await expect(app.toast).toContainText('Die aktuelle Position konnte nicht ermittelt werden.');
});

test('who has dismissed the question for the position is asked again with a tap, and not before', async ({
  app,
  page,
}) => {
  const shell = await NativeShell.around(page, 'android');
  // The check says "denied", yet a request would still be granted. The app can learn this only by
  // asking.
  shell.handlers['Geolocation.checkPermissions'] = () => ({ location: 'denied', coarseLocation: 'denied' });
  shell.handlers['Geolocation.requestPermissions'] = () => ({
    location: 'granted',
    coarseLocation: 'granted',
  });
  await app.open();
  await expect(app.toast).toContainText('Bitte erlauben Sie die Nutzung der Ortungsdienste');
  // Checked after the message has appeared, so the app has already looked at the permission and
  // chosen not to ask.
  expect(shell.calls('Geolocation.requestPermissions')).toEqual([]);
  await button(app.current, 'Zu meiner Position').click();
  await expect.poll(() => shell.calls('Geolocation.getCurrentPosition')).toHaveLength(1);
  await expect(app.toast).toBeHidden();
});

test('a driver who is told that NFC is off switches it on, and goes on', async ({ app, page }) => {
  const shell = await NativeShell.around(page, 'android');
  shell.handlers['CapacitorNfc.getStatus'] = () => ({ status: 'NFC_DISABLED' });
  await app.open('velmara', '#/transaction/start');
  const notice = app.current.getByText('NFC ist auf deinem Handy aktuell deaktiviert.');
  await expect(notice).toBeVisible();
  // The change arrives as an event, so the notice has to go and the scanning has to begin without
  // a reload.
  await shell.send('CapacitorNfc.nfcStateChange', { data: { status: 'NFC_OK', enabled: true } });
  await expect(notice).toBeHidden();
  await expect.poll(() => shell.calls('CapacitorNfc.startScanning')).toHaveLength(1);
});

test('the position is watched again after a timeout has ended the watch', async ({ app, page }) => {
  const shell = await NativeShell.around(page, 'ios');
  await app.open();
  // The error reaches the callback of the running watch. The app has to start a second one, which
  // makes two calls in total.
  await shell.send('Geolocation.watchPosition', { error: { code: 'OS-PLUG-GLOC-0010' } });
  await expect.poll(() => shell.calls('Geolocation.watchPosition')).toHaveLength(2);
});

test('who allows only the approximate position is not asked for the precise one', async ({ app, page }) => {
  const shell = await NativeShell.around(page, 'android');
  // The precise position is still open, the approximate one is granted. The app has to be content
  // with the latter.
  shell.handlers['Geolocation.checkPermissions'] = () => ({ location: 'prompt', coarseLocation: 'granted' });
  await app.open();
  await expect.poll(() => shell.calls('Geolocation.getCurrentPosition')).toHaveLength(1);
  // High accuracy would need the precise position, which has not been granted.
  expect(shell.calls('Geolocation.getCurrentPosition')[0].options['enableHighAccuracy']).toBe(false);
});

// Each row has the platform, the token that the backend must receive, and a tapped notification in
// the shape of that platform. The text is in `body` on iOS and in `data.message` on Android.
for (const [platform, token, tapped] of [
  ['ios', 'of-firebase', { body: 'Ihr Auto steht noch.' }],
  ['android', 'of-the-device', { data: { message: 'Ihr Auto steht noch.' } }],
] as const) {
  test(`${platform} registers Firebase's token and shows each notification once`, async ({ app, page }) => {
    const shell = await NativeShell.around(page, platform);
    // On iOS the event brings the token of the device, so Firebase's has to be fetched separately.
    // On Android the value of the event is the one to send.
    shell.handlers['FCM.getToken'] = () => ({ token: 'of-firebase' });
    await app.open('sonnfeld');
    await signIn(app);
    // Waits from before the event, as the request may follow it at once.
    const request = page.waitForRequest(/addPushDevice/);
    await shell.send('PushNotifications.registration', { data: { value: 'of-the-device' } });
    expect((await request).postDataJSON()).toMatchObject({
      registrationId: token,
      device_appVersion: '2.3.4',
    });

    const tap = (notification: object) =>
      shell.send('PushNotifications.pushNotificationActionPerformed', {
        data: { actionId: 'tap', notification },
      });
    const first = { id: '1', body: 'Ihr Auto ist geladen.' };
    // The same notification is received while the app is open and then tapped. Its id must keep it
    // from showing twice.
    await shell.send('PushNotifications.pushNotificationReceived', { data: first });
    await tap(first);
    // Without a text there is nothing to show, so this one must not open an empty alert.
    await tap({ id: '2', data: {} });
    await tap({ id: '3', ...tapped });
    // In either order: nobody waits for the first one to show.
    const alerts = page.locator('ion-alert');
    for (const message of [first.body, 'Ihr Auto steht noch.'])
      await expect(alerts.filter({ hasText: message })).toHaveCount(1);
    // Four events came in: the first notification twice, one without a text and one with its own.
    // Two alerts remain.
    await expect(alerts).toHaveCount(2);

    // Android repeats a tap after each start, where an iPhone's new notification can have an old id.
    const top = page.locator('ion-alert:not([inert])');
    for (const left of [1, 0]) {
      await expect(top).toHaveCount(1);
      await button(top, 'OK').click();
      await expect(alerts).toHaveCount(left);
    }
    await page.reload();
    // The list of calls goes on across the reload, so the second entry tells that the restarted
    // app is listening again. A tap sent earlier could get lost.
    await expect.poll(() => shell.calls('PushNotifications.pushNotificationActionPerformed')).toHaveLength(2);
    await tap({ id: '3', ...tapped });
    await tap({ id: '4', body: 'Ihr Auto ist wieder geladen.' });
    await expect(alerts.filter({ hasText: 'wieder geladen' })).toHaveCount(1);
    // The tap with id 3 was shown before the restart. Android counts it as a repetition, which
    // leaves only the new alert, whereas iOS shows both. The newer alert is awaited first, so the
    // older tap has had its chance to appear.
    await expect(alerts).toHaveCount(platform === 'android' ? 1 : 2);
  });
}

test('an iPhone that first tells where it was before an absence leads nobody back there', async ({
  app,
  page,
}) => {
  const shell = await NativeShell.around(page, 'ios');
  // Takes the timestamp from the page, so that it follows the installed clock and not that of the
  // test.
  const at = async (latitude: number, longitude: number) => ({
    coords: { latitude, longitude, accuracy: 5 },
    timestamp: await page.evaluate(() => Date.now()),
  });
  await page.clock.install();
  const known = await at(51.3387, 12.366);
  // Returns the same object each time, with the timestamp from the start. After an absence it is
  // the outdated position of a phone that has not looked again.
  shell.handlers['Geolocation.getCurrentPosition'] = () => known;
  await app.open();
  const position = button(app.current, 'Zu meiner Position');
  await expect(position).toHaveAttribute('aria-busy', 'false');
  await app.lookAway(600);
  await position.click();
  // `known` is too old by now, so the button keeps waiting instead of moving the map there. Only
  // the current position from the watch ends the wait.
  await expect(position).toHaveAttribute('aria-busy', 'true');
  await shell.send('Geolocation.watchPosition', { data: await at(50.938, 6.96) });
  await expect(app.current.getByRole('button', { name: /Köln/ }).first()).toBeVisible();

  await app.current.getByText('Liste', { exact: true }).click();
  const nearest = app.current.locator('location-row').first();
  await expect(nearest).toContainText('Köln');
  await app.lookAway(600);
  // The watch now reports the same place twice, first with the old timestamp and then with a
  // current one. The list has to follow the current report even though an outdated one came before
  // it.
  await shell.send('Geolocation.watchPosition', { data: known });
  await shell.send('Geolocation.watchPosition', { data: await at(51.3387, 12.366) });
  await expect(nearest).toContainText('Leipzig');
});

test('below the wish for notifications stands that the phone refuses them, until it allows them', async ({
  app,
  page,
}) => {
  const shell = await NativeShell.around(page, 'android');
  // The refusal stays in place for the whole test. What hides the reason later therefore cannot be
  // a granted request.
  shell.handlers['PushNotifications.requestPermissions'] = () => ({ receive: 'denied' });
  await app.open('sonnfeld');
  await signIn(app);
  await (await app.openMenu()).getByRole('button', { name: 'Einstellungen' }).click();
  const reason = app.current.getByText('weil Ihr Gerät sie dieser App nicht erlaubt');
  await expect(reason).toBeVisible();
  // Back from the phone's settings.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(reason).toBeHidden();
  // One registration in total: it follows from the permission, without a restart or a new sign-in.
  await expect.poll(() => shell.calls('PushNotifications.register')).toHaveLength(1);
});

test('a withdrawn consent to Google takes the device off every list, for good', async ({
  app,
  backend,
  page,
}) => {
  const shell = await NativeShell.around(page, 'ios');
  shell.handlers['FCM.getToken'] = () => ({ token: 'of-firebase' });
  await app.open('sonnfeld');
  await signIn(app);
  await shell.send('PushNotifications.registration', { data: { value: 'of-the-device' } });
  // The device has to be on the list before there is anything to take off.
  await expect.poll(() => backend.calls()).toContain('addPushDevice');
  // Changes the stored consent directly, so the app acts on it with the next start.
  await page.evaluate(() => localStorage.setItem('sonnfeld_consent_google', 'false'));

  // What fails is tried again with the next start.
  await backend.set('deletePushDevice', { status: 502, times: 1 });
  // The first start gets the 502, the second tries again and succeeds. Each request is awaited
  // before the next reload, which could otherwise cut it off.
  for (const count of [1, 2]) {
    await page.reload();
    await expect.poll(() => backend.count('deletePushDevice')).toBe(count);
  }
  await expect.poll(() => shell.calls('FCM.deleteInstance')).toHaveLength(1);
  expect(shell.calls('PushNotifications.unregister')).toHaveLength(1);
  // The only registration is the one from before the withdrawal. Neither of the two restarts may
  // add another.
  expect(shell.calls('PushNotifications.register')).toHaveLength(1);
});

test('a consent that is withdrawn before the device has an id switches the push service off, too', async ({
  app,
  page,
}) => {
  const shell = await NativeShell.around(page, 'android');
  await app.open('sonnfeld');
  // The push service is on, but no registration event follows, so the app knows no id that it
  // could take off a list. It still has to unregister.
  await expect.poll(() => shell.calls('PushNotifications.register')).toHaveLength(1);
  await page.evaluate(() => localStorage.setItem('sonnfeld_consent_google', 'false'));
  await page.reload();
  await expect.poll(() => shell.calls('PushNotifications.unregister')).toHaveLength(1);
});

test('a device whose id changes during the sign-out does not get back on the list', async ({
  app,
  backend,
  page,
}) => {
  const shell = await NativeShell.around(page, 'android');
  await app.open('sonnfeld');
  await signIn(app);
  const register = (value: string) => shell.send('PushNotifications.registration', { data: { value } });
  await register('first');
  // The first id has to be on the list before the sign-out begins. Otherwise its request could be
  // counted in place of the second one.
  await expect.poll(() => backend.count('addPushDevice')).toBe(1);
  const held = Promise.withResolvers<Route>();
  // The route is handed to the promise and not answered, so the removal hangs until the test lets
  // it go on.
  await page.route('**/deletePushDevice?*', held.resolve);
  // Not awaited here: the sign-out waits for the removal, which is held back until further down,
  // so the test would block itself.
  const signedOut = app.signOut();
  const removal = await held.promise;
  await register('second');
  await removal.continue();
  await signedOut;
  // Still the one request for the first id. If the second one were registered, the phone would go
  // on getting notifications for an account that has signed out.
  expect(await backend.count('addPushDevice')).toBe(1);
});

test.describe('a login outlives a restart', () => {
  // Tells by the entry in the menu whether someone is signed in: "Nutzerkonto" for a user,
  // "Anmelden" for nobody. It leaves the menu open, so press Escape before using the page below.
  const isOffered = async (app: App, name: string) =>
    expect((await app.openMenu()).getByRole('button', { name })).toBeVisible();
  let shell: NativeShell;

  test.beforeEach(async ({ app, page }) => {
    shell = await NativeShell.around(page, 'ios');
    await app.open();
    await signIn(app, 'unterwegs');
    // The reload is the restart. Each test begins with a login that has already outlived one, and
    // with the menu open.
    await page.reload();
    await isOffered(app, 'Nutzerkonto');
  });

  test('and a secure store that refuses for a while, to read or to write', async ({ app, page }) => {
    // Keeps the working handlers, so that they can be put back after the refusals.
    const { 'SecureStorage.internalGetItem': read, 'SecureStorage.internalSetItem': write } = shell.handlers;
    shell.handlers['SecureStorage.internalGetItem'] = refuse('osError');
    // The page before could still send one.
    await page.goto('about:blank');
    const ping = page.waitForRequest(/ping/);
    await page.goto('/');
    await isOffered(app, 'Anmelden');
    shell.handlers['SecureStorage.internalGetItem'] = read;
    // The app shows nobody as signed in, so it must not use the login again before its next start.
    expect((await ping).headers()).not.toHaveProperty('authorization');
    // The refused read must not have led the app to delete the login. It is still in the store,
    // and this start finds it.
    await page.reload();
    await isOffered(app, 'Nutzerkonto');

    await page.keyboard.press('Escape');
    await app.signOut();
    // Fails for the first write only and puts the working handler back at the same time. The login
    // survives the next reload only if the app writes again.
    shell.handlers['SecureStorage.internalSetItem'] = () => {
      shell.handlers['SecureStorage.internalSetItem'] = write;
      // `refuse` returns a handler, so it has to be called once more to give the refusal itself.
      return refuse('osError')();
    };
    await signIn(app);
    await page.reload();
    await isOffered(app, 'Nutzerkonto');
  });

  test('and a secure store that hangs', async ({ app, page }) => {
    const read = shell.handlers['SecureStorage.internalGetItem'];
    const reads = () => shell.calls('SecureStorage.internalGetItem').length;
    await page.keyboard.press('Escape');
    await expect(button(app.current, 'Menü, ein Ladevorgang läuft')).toBeVisible();
    // A promise that never settles: the store neither answers nor fails, so only a time limit of
    // the app can end the wait.
    shell.handlers['SecureStorage.internalGetItem'] = () => new Promise(() => undefined);
    await page.clock.install();
    const before = reads();
    await page.reload();
    // The new page has to be reading already. If the clock ran on before that, the app's time
    // limit would not have begun.
    await expect.poll(reads).toBeGreaterThan(before);
    await page.clock.runFor(5000);
    // Within five seconds the app goes on without a login, and the label no longer speaks of a
    // running session.
    await expect(button(app.current, 'Menü')).toBeVisible();
    await isOffered(app, 'Anmelden');
    shell.handlers['SecureStorage.internalGetItem'] = read;
    // The hanging store has cost nothing but this one start, as the login is still in it.
    await page.reload();
    await isOffered(app, 'Nutzerkonto');
  });

  test('but not the removal of the app, after which only the keychain is left', async ({ app, page }) => {
    expect(shell.keychain.size).toBe(1);
    // Has to be read before the page is left, since about:blank has no origin of its own to clear.
    const { origin } = new URL(page.url());
    // With the app gone from the page, it cannot write anything back while its storage is being
    // cleared.
    await page.goto('about:blank');
    const devTools = await page.context().newCDPSession(page);
    // Clears what the browser stores for the app but not the keychain of the shell, as when an
    // iPhone removes an app and keeps its keychain entries.
    await devTools.send('Storage.clearDataForOrigin', { origin, storageTypes: 'all' });
    await page.goto(origin);
    await isOffered(app, 'Anmelden');
    // The app must not take up the login that was left behind. It starts with nobody signed in and
    // empties the keychain.
    await expect.poll(() => shell.keychain.size).toBe(0);
  });
});
