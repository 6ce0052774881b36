/*
 * Shows a product's terms and hands the answer to whoever opened the modal. 'Ja' closes with true
 * and 'Nein' without a value, so the opener can test the result for truth, as
 * `ProductCardComponent` does. The terms are inserted as HTML; their headings need `::ng-deep`,
 * since inserted markup doesn't carry the component's style scope.
 */
import { Component, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { PageHeader } from '@components/page-header';
import { closeWith } from '@core/navigation/nav-service';
import { TranslatePipe } from '@core/texts/translator';

/** Asks for the consent to a product's terms of use. Opened as a modal. */
@Component({
  selector: 'product-terms',
  imports: [IonButton, IonContent, IonFooter, PageHeader, TranslatePipe],
  template: `
    <page-header heading="Nutzungsbedingungen" [hasMenu]="false" [isClosable]="true" />
    <ion-content>
      <div class="page-text" tabindex="0">
        <h2>{{ 'Wurden folgende Nutzungsbedingungen gelesen und werden diese akzeptiert?' | translate }}</h2>
        <div class="rich-text" [innerHTML]="terms() | translate"></div>
      </div>
    </ion-content>
    <ion-footer class="buttons">
      <ion-button fill="outline" (click)="close()">{{ 'Nein' | translate }}</ion-button>
      <ion-button (click)="close(true)">{{ 'Ja' | translate }}</ion-button>
    </ion-footer>
  `,
  styles: `
    .rich-text ::ng-deep :is(h1, h2, h3) {
      font-size: var(--text-m);
    }
  `,
})
export default class ProductTerms {
  /** May hold markup. */
  readonly terms = input.required<string>();

  /**
   * The type allows true as the one value to pass, so a refusal is a missing value, not false.
   */
  readonly close = closeWith<true>();
}
