// The legacy build is the one that runs in the web views of phones that are some years old.
import { getDocument, GlobalWorkerOptions, type PDFDocumentProxy } from 'pdfjs-dist/legacy/build/pdf.mjs';

/**
 * Reads a file in a web worker; the result is missing when that has not come. Its `loadingTask.destroy()` frees what it
 * holds.
 */
export async function openPdf(file: Blob): Promise<PDFDocumentProxy | undefined> {
  const worker = (GlobalWorkerOptions.workerPort ??= new Worker(new URL('./pdf.worker', import.meta.url), {
    type: 'module',
  }));
  const { promise, resolve, reject } = Promise.withResolvers<PDFDocumentProxy | undefined>();
  // PDF.js would wait for ever for a worker whose script has not come.
  worker.onerror = () => {
    GlobalWorkerOptions.workerPort = null;
    resolve(undefined);
  };
  getDocument({ data: await file.arrayBuffer(), useWasm: false }).promise.then(resolve, reject);
  return promise;
}
