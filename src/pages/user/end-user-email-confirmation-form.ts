import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '@components/page-header';
import { EmailConfirmationFormComponent } from './email-confirmation-form';

/** The page over the sign-in on which a driver confirms an e-mail address. */
@Component({
  selector: 'end-user-email-confirmation-form',
  imports: [EmailConfirmationFormComponent, IonContent, PageHeader],
  template: `
    <page-header heading="E-Mail bestätigen" />
    <ion-content>
      <div class="page-form">
        <email-confirmation-form [showIcon]="false" />
      </div>
    </ion-content>
  `,
})
export default class EndUserEmailConfirmationFormComponent {}
