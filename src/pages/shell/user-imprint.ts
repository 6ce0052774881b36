import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '../../components/page-header';
import { TermResource } from '../../core/session/term-resource';
import { text } from '../../core/texts/translator';
import { LegalText } from './legal-text';

/** Says who is responsible for the app. */
@Component({
  selector: 'user-imprint',
  imports: [IonContent, LegalText, PageHeader],
  template: `
    <page-header heading="Impressum" [isClosable]="showDismiss()" />
    <ion-content>
      <legal-text [document]="imprint" [failure]="failure" />
    </ion-content>
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class UserImprintComponent {
  readonly showDismiss = input(false);

  protected readonly imprint = inject(TermResource).queryCachedImprint();
  protected readonly failure = text('Leider ist ein Fehler beim Laden des Impressums aufgetreten.');
}
