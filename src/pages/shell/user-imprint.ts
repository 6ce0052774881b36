/*
 * Loads the imprint through a Loader and renders its markup once there is a value; load-state is
 * bound to the same Loader.
 */
import { Component, inject, input } from '@angular/core';
import { LoadState } from '@components/loading/load-state';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '@components/page-header';
import { Loader } from '@core/loading/loader';
import { TermResource } from '@core/session/term-resource';
import { text } from '@core/texts/translator';

/** Says who is responsible for the app. */
@Component({
  selector: 'user-imprint',
  imports: [IonContent, LoadState, PageHeader],
  template: `
    <page-header heading="Impressum" [isClosable]="showDismiss()" />
    <ion-content>
      <load-state [of]="imprint" />
      @if (imprint.value(); as shown) {
        <article class="rich-text page-text" tabindex="0" [innerHTML]="shown.text"></article>
      }
    </ion-content>
  `,
})
export default class UserImprintComponent {
  /**
   * Off by default; the privacy dialog turns it on when it opens the imprint as a modal.
   */
  readonly showDismiss = input(false);

  private readonly termResource = inject(TermResource);

  /**
   * Stands below termResource, which is thus set whenever the Loader calls the function.
   */
  protected readonly imprint = new Loader(() => this.termResource.queryCachedImprint(), {
    failure: text('Leider ist ein Fehler beim Laden des Impressums aufgetreten.'),
  });
}
