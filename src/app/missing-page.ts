import { Component, input } from '@angular/core';
import { LoadFailure } from '@components/load-failure';
import { PageHeader } from '@components/page-header';
import type { Page, Parameters } from '@core/navigation/page-table';

/** Shows in place of a page whose script did not come: the network is gone, or a new version has replaced it. */
@Component({
  selector: 'missing-page',
  imports: [LoadFailure, PageHeader],
  template: `<page-header heading="Fehler" [isClosable]="true" /><load-failure role="main" />`,
  styles: `
    :host {
      justify-content: start;
      background: var(--surface);
    }
  `,
})
export class MissingPage {
  /** By these the URL stays that of the page, and a reload leads to it. */
  readonly page = input.required<Page>();
  readonly parameters = input.required<Parameters>();
}
