/*
 * Renders a growing text area bound to the form control that is passed in, with the messages for
 * that control beneath it, so the value and its validators stay with the form that owns the
 * control.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { type FormControl, ReactiveFormsModule } from '@angular/forms';
import { IonTextarea } from '@ionic/angular/ion-textarea';
import { ControlMessagesComponent } from '../../../components/control-messages';
import { TranslatePipe } from '../../../core/texts/translator';

/** What the user wants to say, in as many lines as it takes. */
@Component({
  selector: 'message-field',
  imports: [ControlMessagesComponent, IonTextarea, ReactiveFormsModule, TranslatePipe],
  template: `
    <ion-textarea
      fill="outline"
      label-placement="floating"
      [rows]="4"
      [autoGrow]="true"
      [label]="'Ihre Mitteilung' | translate"
      [formControl]="control()"
    />
    <control-messages [control]="control()" />
  `,
  styles: `
    :host {
      display: block;
      margin-block: var(--space-m);
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class MessageField {
  /**
   * Required, so the template can bind it without a check for undefined. Nothing is copied from
   * it: what is typed goes straight into the parent's control.
   */
  readonly control = input.required<FormControl<string>>();
}
