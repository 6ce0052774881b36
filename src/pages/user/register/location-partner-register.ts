import { Component } from '@angular/core';
import FormStepComponent from './form-step';
import { PartnerWizard } from './partner-wizard';

/** The first step of a site partner's registration. It lies below the others and holds what they all enter. */
@Component({
  selector: 'location-partner-register',
  imports: [FormStepComponent],
  template: `<form-step [wizard]="wizard" [step]="1" />`,
  styles: `
    :host,
    form-step {
      display: contents;
    }
  `,
})
export class LocationPartnerRegisterComponent {
  protected readonly wizard = new PartnerWizard();
}
