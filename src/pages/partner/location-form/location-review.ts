import { Component, DestroyRef, inject, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { DataItem } from '@components/data-sheet';
import { TextField } from '@components/forms/text-field';
import { PageHeader } from '@components/page-header';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import type { IconName } from '@models/icon-names';
import type { LocationForm } from './location-form';

/** A last look at a location, whose address can be corrected. Further `data-item` elements are its content. */
@Component({
  selector: 'location-review',
  imports: [ClientTextPipe, DataItem, IonButton, IonContent, IonFooter, PageHeader, TextField, TranslatePipe],
  templateUrl: './location-review.html',
  styles: `
    :host {
      display: contents;
    }
    .place {
      display: flex;
      flex-wrap: wrap;
      gap: 0 var(--space-l);
    }
  `,
})
export class LocationReview {
  /** The page's own form: corrections stay in it, however the review ends. */
  readonly form = input.required<LocationForm>();
  readonly buttonText = input.required<string>();
  readonly icon = input.required<IconName>();
  readonly confirmed = output();

  constructor() {
    // What is typed into one field of a control does not reach its other field, on the page.
    inject(DestroyRef).onDestroy(() => this.form().patchValue(this.form().value));
  }
}
