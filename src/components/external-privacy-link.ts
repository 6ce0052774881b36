/*
 * Looks up a link by the kind of consent in the edition's resource and renders it as an anchor
 * that opens in a new tab. An entry without a URL, or no entry, renders nothing.
 */
import { Component, computed, inject, input } from '@angular/core';
import { ClientResource } from '@core/editions/client-resource';
import { TranslatePipe } from '@core/texts/translator';
import type { ConsentType } from '@models/consent-type';

/** The edition's own document about one kind of consent; nothing where it has none. */
@Component({
  selector: 'external-privacy-link',
  imports: [TranslatePipe],
  template: `
    @if (link()?.url; as url) {
      <a [href]="url" target="_blank" rel="noopener">{{ link()?.label | translate }}</a>
    }
  `,
  styles: `
    a {
      display: inline-block;
      padding-block: var(--space-s);
      color: var(--brand-strong);
    }
  `,
})
export class ExternalPrivacyLinkComponent {
  readonly ctype = input.required<ConsentType>();

  private readonly clientResource = inject(ClientResource);
  /**
   * Looked up again when `ctype` changes. The template's `?.` covers a kind that has no entry.
   */
  protected readonly link = computed(() => this.clientResource.getDataPrivacyAttachmentLink()[this.ctype()]);
}
