import type { ClientEdition, ClientTexts } from '../models/client-edition';
import { type BuiltEdition, createEdition } from './assemble';
import type { EditionRecord } from './edition-record';

export type DeviceKind = 'browser' | 'android' | 'ios';

/** What a development or test page may set as `globalThis.appSetup` before the app starts. */
export interface AppSetup {
  /** The build's edition. */
  readonly edition?: string;
  /** Laid over the records of these editions. */
  readonly fields?: Readonly<Record<string, Partial<ClientEdition>>>;
  /** The kind of device that the app takes itself to run on. */
  readonly device?: DeviceKind;
  /** Whether that device reads tags; it does unless this says otherwise. */
  readonly nfc?: 'NFC_DISABLED' | 'NO_NFC';
}

export const appSetup: AppSetup = {
  // Filled in by the server of `npm start`, which goes on with it when another build writes the generated files anew.
  edition: (globalThis as { startedEdition?: string }).startedEdition,
  ...(globalThis as { appSetup?: AppSetup }).appSetup,
};

/** The demo back end listens on the port after the app's. */
export const demoRoot = `${globalThis.location?.protocol}//${globalThis.location?.hostname}:${Number(globalThis.location?.port) + 1}`;

/** An edition that talks to the demo back end, changed as the page's set-up says. */
export function createDemoEdition(
  id: string,
  record: EditionRecord,
  texts: ClientTexts | undefined,
  apiKey: string,
): BuiltEdition {
  const settings = { apiKey, apiRoot: demoRoot, sentryDsn: demoRoot.replace('//', `//${apiKey}@`) + '/1' };
  const fields = record(id);
  const { jsonStorageUrl, qrcodePromotion } = fields;
  const edition = createEdition(id, fields, texts, settings, {
    ...(jsonStorageUrl && { jsonStorageUrl: `${demoRoot}/json` }),
    ...(qrcodePromotion && { qrcodePromotion: { ...qrcodePromotion, url: `${demoRoot}/promotion` } }),
    promotionToken: apiKey.padEnd(44, '0'),
    shortLinkHosts: ['ladepunkt.example', 'ladepunkt.test'],
    ...appSetup.fields?.[id],
  });
  const { title, logo, mapCenter } = edition;
  return { id, title, logo, mapCenter, load: () => Promise.resolve(edition) };
}
