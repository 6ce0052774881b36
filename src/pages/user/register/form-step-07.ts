import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { EmailConfirmationFormComponent } from '../email-confirmation-form';
import { WizardHeader } from '@components/wizard-header';

/** After the wizard: the new site partner confirms the e-mail address. */
@Component({
  selector: 'form-step-07',
  imports: [EmailConfirmationFormComponent, IonContent, WizardHeader],
  template: `
    <wizard-header heading="Registrierung" />
    <ion-content>
      <div class="page-form"><email-confirmation-form /></div>
    </ion-content>
  `,
})
export default class FormStep07Component {}
