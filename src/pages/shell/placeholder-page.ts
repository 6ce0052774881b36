import { Component, computed, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '@components/page-header';

/** Stands in for a page that is not built yet. */
@Component({
  selector: 'placeholder-page',
  imports: [IonContent, PageHeader],
  template: `
    <page-header [heading]="page()" [isClosable]="true" />
    <ion-content>
      <pre class="page-text">{{ texts() }}</pre>
    </ion-content>
  `,
})
export default class PlaceholderPage {
  readonly page = input('');
  readonly parameters = input<Readonly<Record<string, unknown>>>({});

  /** Some parameters are objects that hold half the app. */
  protected readonly texts = computed(() =>
    JSON.stringify(
      this.parameters(),
      (name, value: unknown) => (name && typeof value === 'object' ? '…' : value),
      2,
    ),
  );
}
