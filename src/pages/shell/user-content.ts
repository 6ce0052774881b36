/*
 * Renders the markup it is given below a closable heading, without loading anything itself; the
 * list of editions, for one, opens it as a modal with the text of a legal document.
 */
import { Component, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '@components/page-header';

/** Shows a text that its opener hands over. */
@Component({
  selector: 'user-content',
  imports: [IonContent, PageHeader],
  template: `
    <page-header [heading]="title()" [isClosable]="true" />
    <ion-content>
      <article class="rich-text page-text" tabindex="0" [innerHTML]="htmlContent()"></article>
    </ion-content>
  `,
})
export default class UserContentComponent {
  readonly title = input<string>();
  readonly htmlContent = input.required<string>();
}
