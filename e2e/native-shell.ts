import { readFile } from 'node:fs/promises';
import { expect, type Page } from '@playwright/test';

export interface NativeCall {
  readonly callbackId: string;
  readonly pluginId: string;
  readonly methodName: string;
  readonly options: Record<string, unknown>;
}

/** What a plugin's method resolves with. It rejects with what this throws. */
type Handler = (options: NativeCall['options']) => object | void | Promise<object>;

/** A plugin's refusal. */
export const refuse = (code: string) => () => {
  // eslint-disable-next-line @typescript-eslint/only-throw-error -- it crosses the bridge as plain data
  throw { code, message: code };
};

/** The native methods beside `addListener` and `removeListener`. */
const plugins = {
  App: ['getInfo', 'exitApp'],
  AppLauncher: ['openUrl'],
  Browser: ['open'],
  CapacitorBarcodeScanner: ['scanBarcode'],
  CapacitorHttp: ['get'],
  CapacitorNfc: ['getStatus', 'startScanning', 'stopScanning'],
  Device: ['getInfo'],
  FCM: ['getToken', 'deleteInstance'],
  Geolocation: [
    'checkPermissions',
    'requestPermissions',
    'getCurrentPosition',
    'watchPosition',
    'clearWatch',
  ],
  Network: ['getStatus'],
  PushNotifications: ['checkPermissions', 'requestPermissions', 'register', 'unregister'],
  SecureStorage: ['internalGetItem', 'internalSetItem', 'internalRemoveItem'],
  SplashScreen: ['hide'],
};

/** Methods that call back again and again. */
const callbacks = ['addListener', 'watchPosition'];

/**
 * Stands for the native half of the installed app. Unlike with a simulated device, everything up to there is real: the
 * adapters, the plugins' scripts and Capacitor's bridge.
 */
export class NativeShell {
  readonly keychain = new Map<unknown, unknown>();
  /** Where the web's links lead, by their URLs. */
  readonly redirections = new Map<unknown, string>();
  readonly handlers: Record<string, Handler | undefined> = {
    'App.getInfo': () => ({ version: '2.3.4', build: '7' }),
    'CapacitorHttp.get': (request) => this.load(request),
    'CapacitorNfc.getStatus': () => ({ status: 'NFC_OK' }),
    'Geolocation.checkPermissions': () => ({ location: 'granted', coarseLocation: 'granted' }),
    'Geolocation.getCurrentPosition': () => ({
      coords: { latitude: 51.3387, longitude: 12.366, accuracy: 5 },
    }),
    'Network.getStatus': () => ({ connected: true, connectionType: 'cellular' }),
    'PushNotifications.checkPermissions': () => ({ receive: 'granted' }),
    'PushNotifications.requestPermissions': () => ({ receive: 'granted' }),
    'SecureStorage.internalGetItem': ({ prefixedKey }) => ({ data: this.keychain.get(prefixedKey) ?? null }),
    'SecureStorage.internalSetItem': ({ prefixedKey, data }) => void this.keychain.set(prefixedKey, data),
    'SecureStorage.internalRemoveItem': ({ prefixedKey }) => ({ success: this.keychain.delete(prefixedKey) }),
  };

  private readonly received: NativeCall[] = [];
  private readonly page: Page;

  private constructor(page: Page) {
    this.page = page;
  }

  /** Before the app opens. */
  static async around(page: Page, platform: 'android' | 'ios'): Promise<NativeShell> {
    const shell = new NativeShell(page);
    await page.exposeFunction('toNative', (call: NativeCall) => shell.receive(call));
    const headers = Object.entries(plugins).map(([name, methods]) => ({
      name,
      methods: [...methods, 'addListener', 'removeListener'].map((method) => ({
        name: method,
        rtype: callbacks.includes(method) ? 'callback' : 'promise',
      })),
    }));
    const bridge = await readFile(
      'node_modules/@capacitor/android/capacitor/src/main/assets/native-bridge.js',
    );
    await page.addInitScript(`
      const post = (call) => toNative(call).then((result) => result && Capacitor.fromNative(result));
      ${
        platform === 'ios'
          ? 'window.webkit = { messageHandlers: { bridge: { postMessage: post } } };'
          : 'window.androidBridge = { postMessage: (call) => post(JSON.parse(call)) };'
      }
      window.Capacitor = {
        PluginHeaders: ${JSON.stringify(headers)},
        Plugins: { App: { addListener: (name, listener) => Capacitor.addListener('App', name, listener) } },
      };
      ${bridge.toString()}
    `);
    return shell;
  }

  /** The calls of a method such as "App.getInfo", or the listeners of an event such as "App.backButton". */
  calls(name: string): NativeCall[] {
    return this.received.filter(
      ({ pluginId, methodName, options }) =>
        name === `${pluginId}.${methodName === 'addListener' ? String(options['eventName']) : methodName}`,
    );
  }

  /** Calls the newest listener or watch of that name, as soon as there is one. */
  async send(name: string, result: { data: object } | { error: object }): Promise<void> {
    await expect.poll(() => this.calls(name), name).not.toEqual([]);
    const message = { ...this.calls(name).at(-1), ...result, success: 'data' in result };
    await this.page.evaluate(`Capacitor.fromNative(${JSON.stringify(message)})`);
  }

  /** Holds a chip to the phone on which a link is written. Its first byte stands for "https://". */
  async touchTag(link: string): Promise<void> {
    const payload = [4, ...Buffer.from(link.replace('https://', ''))];
    const record = { tnf: 1, type: [...Buffer.from('U')], id: [], payload };
    await this.send('CapacitorNfc.nfcEvent', { data: { type: 'ndef', tag: { ndefMessage: [record] } } });
  }

  /** As an iPhone does: it follows redirections unless told otherwise, and none over plain HTTP. */
  private load({ url, disableRedirects }: NativeCall['options']): object {
    if (!String(url).startsWith('https:')) return refuse('NSURLErrorDomain')();
    const location = this.redirections.get(url);
    if (location && !disableRedirects) return this.load({ url: location });
    return { url, status: location ? 302 : 200, headers: { ...(location && { location }) } };
  }

  private async receive(call: NativeCall): Promise<object | undefined> {
    this.received.push(call);
    if (callbacks.includes(call.methodName)) return undefined;
    try {
      const data = (await this.handlers[`${call.pluginId}.${call.methodName}`]?.(call.options)) ?? {};
      return { ...call, success: true, data };
    } catch (error) {
      return { ...call, success: false, error };
    }
  }
}
