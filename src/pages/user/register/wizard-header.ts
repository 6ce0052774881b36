/*
 * Shows the registration heading without a back button and puts a close button in its place, which
 * pops the navigation to its root and so drops the wizard's pages in one step instead of one by
 * one.
 */
import { Component, inject } from '@angular/core';
import { PageHeader } from '@components/page-header';
import { NavService } from '@core/navigation/nav-service';
import { TranslatePipe } from '@core/texts/translator';
import { IonButton } from '@ionic/angular/ion-button';

/** The head of the wizard's pages; its button leaves them all. */
@Component({
  selector: 'wizard-header',
  imports: [IonButton, PageHeader, TranslatePipe],
  template: `
    <page-header heading="Registrierung" [hasBack]="false">
      <ion-button (click)="nav.popToRoot()" [attr.aria-label]="'Schließen' | translate">
        <span class="icon icon-lm-close" aria-hidden="true"></span>
      </ion-button>
    </page-header>
  `,
})
export class WizardHeader {
  protected readonly nav = inject(NavService);
}
