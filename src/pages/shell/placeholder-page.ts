import { JsonPipe } from '@angular/common';
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '../../components/page-header';

/** Stands in for a page that is not built yet. */
@Component({
  selector: 'placeholder-page',
  imports: [IonContent, JsonPipe, PageHeader],
  template: `
    <page-header [heading]="page()" [isClosable]="true" />
    <ion-content>
      <pre class="page-text">{{ parameters() | json }}</pre>
    </ion-content>
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class PlaceholderPage {
  readonly page = input('');
  readonly parameters = input<Readonly<Record<string, unknown>>>({});
}
