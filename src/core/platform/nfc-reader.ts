import type { NdefRecord } from '@capgo/capacitor-nfc';
import { simulatedDevice, simulatedNfc } from '@generated/build';

export type NfcStatus = 'NFC_OK' | 'NFC_DISABLED' | 'NO_NFC';

const plugin = () => import('@capgo/capacitor-nfc');

/**
 * Tells whether the device can read NFC tags and whether its user lets it, now and at each change, until the returned
 * function is called.
 */
export async function watchNfcStatus(onStatus: (status: NfcStatus) => void): Promise<() => void> {
  if (simulatedDevice) {
    onStatus(simulatedNfc ?? 'NFC_OK');
    return () => undefined;
  }
  const { CapacitorNfc } = await plugin();
  const tell = ({ status }: Awaited<ReturnType<typeof CapacitorNfc.getStatus>>) =>
    onStatus(status === 'NDEF_PUSH_DISABLED' ? 'NFC_OK' : status);
  const listener = await CapacitorNfc.addListener('nfcStateChange', tell);
  tell(await CapacitorNfc.getStatus());
  return () => void listener.remove();
}

/**
 * Hands on the text of every tag that is held to the device, until the returned function is called. Apple's devices
 * show a dialog of their own for it, which ends with the first tag.
 */
export async function readTags(onText: (text: string) => void): Promise<() => Promise<void>> {
  if (simulatedDevice) return readSimulatedTags(onText);
  const { CapacitorNfc } = await plugin();
  const listener = await CapacitorNfc.addListener('nfcEvent', ({ tag }) => {
    const record = tag.ndefMessage?.[0];
    if (record) onText(toText(record));
  });
  // The native half never resolves the removal of a listener.
  const stop = async () => {
    void listener.remove();
    await CapacitorNfc.stopScanning();
  };
  await CapacitorNfc.startScanning().catch((error: unknown) => {
    void listener.remove();
    throw error;
  });
  return stop;
}

/** What the first byte of a link stands for. The beginnings that follow are not the web's. */
const linkBeginnings = ['', 'http://www.', 'https://www.', 'http://', 'https://'];

/** Of other texts the first byte tells the length of their language's name, such as "de", which stays before them. */
export function toText({ type, payload }: Pick<NdefRecord, 'type' | 'payload'>): string {
  const isLink = String.fromCharCode(...type) === 'U';
  const beginning = (isLink && linkBeginnings[payload[0]]) || '';
  return beginning + new TextDecoder().decode(Uint8Array.from(payload.slice(1)));
}

/** A test holds a tag to the device: `dispatchEvent(new CustomEvent('tag', { detail: 'text' }))`. */
async function readSimulatedTags(onText: (text: string) => void): Promise<() => Promise<void>> {
  const listen = (event: Event) => onText((event as CustomEvent<string>).detail);
  addEventListener('tag', listen);
  return async () => removeEventListener('tag', listen);
}
