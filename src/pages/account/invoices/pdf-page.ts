import {
  Component,
  DestroyRef,
  effect,
  ElementRef,
  inject,
  input,
  output,
  signal,
  viewChild,
} from '@angular/core';
import type { PDFDocumentProxy } from 'pdfjs-dist';

/** Of a page at 100 % on a wide screen, in px. */
const widestPage = 900;
const margin = 8; // px

/** Phones draw nothing on a larger canvas. */
const mostPixels = 16_000_000;

/** One page of a PDF, as sharp as the screen is. At a zoom of 1 it fills the width. */
@Component({
  selector: 'pdf-page',
  template: `
    <div #sheet class="sheet" aria-hidden="true"></div>
    <p class="visually-hidden">{{ words() }}</p>
  `,
  styles: `
    :host {
      position: relative;
      display: block;
      overflow: auto;
      outline-offset: -3px;
      scrollbar-gutter: stable;
    }
    .sheet {
      display: grid;
      width: max-content;
      margin: 0 auto;
      padding: 8px;
      filter: drop-shadow(0 1px 3px rgb(0 0 0 / 25%));
    }
    p {
      top: 0;
    }
  `,
  host: { tabindex: '0', role: 'document' },
})
export class PdfPage {
  readonly document = input.required<PDFDocumentProxy>();
  readonly page = input.required<number>();
  readonly zoom = input.required<number>();
  readonly failed = output();

  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly sheet = viewChild.required<ElementRef<HTMLElement>>('sheet');
  private readonly width = signal(0);
  /** What the page says, for a screen reader. */
  protected readonly words = signal('');

  constructor() {
    const observer = new ResizeObserver(() => this.width.set(this.host.clientWidth));
    observer.observe(this.host);
    inject(DestroyRef).onDestroy(() => observer.disconnect());

    effect(() => {
      this.page();
      this.host.scrollTop = 0;
    });
    effect((onCleanup) => {
      if (!this.width()) return;
      const outdated = new AbortController();
      onCleanup(() => outdated.abort());
      const width = Math.min(this.width() - 2 * margin, widestPage) * this.zoom();
      this.draw(width, outdated.signal).catch(() => {
        if (!outdated.signal.aborted) this.failed.emit();
      });
    });
  }

  /** Draws on a new canvas, so that the one before stays until this one is whole. */
  private async draw(cssWidth: number, outdated: AbortSignal): Promise<void> {
    const page = await this.document().getPage(this.page());
    outdated.throwIfAborted();
    const { width, height } = page.getViewport({ scale: 1 });
    const scale = Math.min((cssWidth * devicePixelRatio) / width, Math.sqrt(mostPixels / width / height));
    const canvas = Object.assign(document.createElement('canvas'), {
      width: Math.round(width * scale),
      height: Math.round(height * scale),
    });
    canvas.style.width = `${cssWidth}px`;
    const drawing = page.render({ canvas, viewport: page.getViewport({ scale }) });
    outdated.addEventListener('abort', () => drawing.cancel());
    await drawing.promise;
    outdated.throwIfAborted();
    this.sheet().nativeElement.replaceChildren(canvas);
    // The page is drawn: it shows without its words, too.
    const content = await page.getTextContent().catch(() => undefined);
    outdated.throwIfAborted();
    this.words.set(content?.items.map((item) => ('str' in item ? item.str : '')).join(' ') ?? '');
  }
}
