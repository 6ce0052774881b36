import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '@components/page-header';
import { EmailConfirmationFormComponent } from './email-confirmation-form';

/** The modal in which a site partner confirms an e-mail address. */
@Component({
  selector: 'welcome-page-email-confirmation',
  imports: [EmailConfirmationFormComponent, IonContent, PageHeader],
  template: `
    <page-header heading="E-Mail Bestätigung" [isClosable]="true" />
    <ion-content>
      <div class="page-form">
        <email-confirmation-form />
      </div>
    </ion-content>
  `,
})
export default class WelcomePageEmailConfirmationComponent {}
