// The legacy build is the one that runs in the web views of phones that are some years old.
import { getDocument, GlobalWorkerOptions, type PDFDocumentProxy } from 'pdfjs-dist/legacy/build/pdf.mjs';

/** Reads a file in a web worker. `loadingTask.destroy()` of the result frees what it holds. */
export async function openPdf(file: Blob): Promise<PDFDocumentProxy> {
  const worker = (GlobalWorkerOptions.workerPort ??= new Worker(new URL('./pdf.worker', import.meta.url), {
    type: 'module',
  }));
  const task = getDocument({ data: await file.arrayBuffer(), useWasm: false });
  return new Promise((resolve, reject) => {
    // PDF.js would wait for ever for a worker whose script has not come.
    worker.onerror = () => {
      GlobalWorkerOptions.workerPort = null;
      reject(new Error('The PDF reader could not be loaded.'));
    };
    task.promise.then(resolve, reject);
  });
}
