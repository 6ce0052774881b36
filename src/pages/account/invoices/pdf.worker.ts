// PDF.js handles the page's messages by itself once it finds that it runs in a worker.
import 'pdfjs-dist/legacy/build/pdf.worker.min.mjs';
