import { Component, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { NavService } from '@core/navigation/nav-service';
import { TranslatePipe } from '@core/texts/translator';
import { PageHeader } from './page-header';

/** The head of a page that is one of several steps; its cross leaves them all. */
@Component({
  selector: 'wizard-header',
  imports: [IonButton, PageHeader, TranslatePipe],
  template: `
    <page-header [heading]="heading()" [hasMenu]="false" [hasBack]="false">
      <ion-button (click)="nav.popToRoot()" [attr.aria-label]="'Schließen' | translate">
        <span class="icon icon-lm-close" aria-hidden="true"></span>
      </ion-button>
    </page-header>
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class WizardHeader {
  /** A German source text. */
  readonly heading = input.required<string>();

  protected readonly nav = inject(NavService);
}
