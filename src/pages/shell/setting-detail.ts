/*
 * Shows the text behind a key as a page of its own: the key passes through clientText and then
 * translate, and the result is rendered as markup.
 */
import { Component, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { ExternalPrivacyLinkComponent } from '@components/external-privacy-link';
import { PageHeader } from '@components/page-header';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import type { ConsentType } from '@models/consent-type';

/** The full description of a setting whose row holds a short one. */
@Component({
  selector: 'setting-detail',
  imports: [ClientTextPipe, ExternalPrivacyLinkComponent, IonContent, PageHeader, TranslatePipe],
  template: `
    <page-header [heading]="title()" [isClosable]="true" />
    <ion-content>
      <div class="rich-text page-text" tabindex="0">
        <div [innerHTML]="key() | clientText | translate"></div>
        @if (attachmentKey(); as kind) {
          <external-privacy-link [ctype]="kind" />
        }
      </div>
    </ion-content>
  `,
})
export default class SettingDetailComponent {
  /** Key of the description. */
  readonly key = input('');
  readonly title = input('');
  /**
   * Without it no privacy link is shown. The settings page passes the kind of the consent whose
   * description it opens.
   */
  readonly attachmentKey = input<ConsentType>();
}
