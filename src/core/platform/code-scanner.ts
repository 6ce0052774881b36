import { simulatedDevice } from '@generated/build';
import { text } from '../texts/translator';
import { cameraRefused } from './permission-reasons';

const cancelled = 'OS-PLUG-BARC-0006';
const refused = 'OS-PLUG-BARC-0007';

export const scanFailed = text('Das Scannen hat nicht geklappt. Bitte geben Sie die ID manuell ein.');

/** The scanner did not open or broke off. Its message is a source text for the user. */
export class ScanFailure extends Error {}

/** Reads a QR code with the device's camera; nothing when the user closes it. */
export async function scanCode(translate: (key: string) => string): Promise<string | undefined> {
  if (simulatedDevice) return scanSimulatedCode();
  const { CapacitorBarcodeScanner, CapacitorBarcodeScannerTypeHint } =
    await import('@capacitor/barcode-scanner');
  try {
    const { ScanResult } = await CapacitorBarcodeScanner.scanBarcode({
      hint: CapacitorBarcodeScannerTypeHint.QR_CODE,
      scanInstructions: translate(text('QR-Code am Aufkleber einscannen.')),
      cancelButtonAccessibilityLabel: translate(text('Abbrechen')),
    });
    return ScanResult;
  } catch (cause) {
    const { code } = cause as { code?: string };
    if (code === cancelled) return undefined;
    console.log('No code was scanned.', cause);
    throw new ScanFailure(code === refused ? cameraRefused : scanFailed);
  }
}

/** A test holds a code before the camera: `dispatchEvent(new CustomEvent('code', { detail: 'text' }))`. */
function scanSimulatedCode(): Promise<string | undefined> {
  return new Promise((resolve) =>
    addEventListener('code', (event) => resolve((event as CustomEvent<string | undefined>).detail), {
      once: true,
    }),
  );
}
