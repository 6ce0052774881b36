import { simulatedDevice } from '@generated/editions';
import type { CapacitorBarcodeScannerPlugin } from '@capacitor/barcode-scanner';

const qrCode = 0;
const backCamera = 1;
const anyOrientation = 3;

/** Reads a QR code with the device's camera; nothing when the user closes it or may not use it. */
export async function scanCode(): Promise<string | undefined> {
  if (simulatedDevice) return scanSimulatedCode();
  const { registerPlugin } = await import('@capacitor/core');
  // The plugin's own module would bring a scanner for browsers along.
  const scanner = registerPlugin<CapacitorBarcodeScannerPlugin>('CapacitorBarcodeScanner');
  try {
    const { ScanResult } = await scanner.scanBarcode({
      hint: qrCode,
      cameraDirection: backCamera,
      scanOrientation: anyOrientation,
      scanInstructions: ' ',
    });
    return ScanResult;
  } catch (error) {
    console.log('No code was scanned.', error);
    return undefined;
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
