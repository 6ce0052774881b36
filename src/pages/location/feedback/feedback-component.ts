/*
 * Holds a form of two required fields and sends what it contains through FeedbackResource. The
 * form, the request and the texts for its outcome are handed to `action` as one bundle, which the
 * template uses through `sendFeedback`.
 */
import { Component, inject } from '@angular/core';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { SubmitButton } from '@components/forms/submit-button';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '@components/page-header';
import { TextField } from '@components/forms/text-field';
import { Overlays } from '@core/overlays/overlays';
import { text, TranslatePipe } from '@core/texts/translator';
import { FeedbackResource, messageUnconfirmed } from './feedback-resource';
import { TextArea } from '@components/forms/text-area';
import { action } from '@core/overlays/action';

/** Where users say what they think of the app and the network. */
@Component({
  selector: 'feedback-component',
  imports: [
    IonButton,
    IonContent,
    PageHeader,
    ReactiveFormsModule,
    SubmitButton,
    TextArea,
    TextField,
    TranslatePipe,
  ],
  templateUrl: './feedback-component.html',
})
export default class FeedbackComponent {
  protected readonly overlays = inject(Overlays);
  private readonly feedbackResource = inject(FeedbackResource);

  /**
   * Both controls are non-nullable, so a reset brings back the empty strings given here and not
   * null.
   */
  protected readonly feedbackForm = inject(NonNullableFormBuilder).group({
    subject: ['', Validators.required],
    message: ['', Validators.required],
  });

  protected readonly sendFeedback = action({
    form: () => this.feedbackForm,
    send: () => {
      // Unlike `value`, getRawValue is typed with both fields present, so neither needs a check
      // for undefined before it is passed on.
      const { subject, message } = this.feedbackForm.getRawValue();
      return this.feedbackResource.submitEmobilityFeedback(subject, message);
    },
    success: text('Ihre Nachricht wurde übermittelt.'),
    unconfirmed: messageUnconfirmed,
    // Empties the fields, so the same text is not left there to be sent twice.
    apply: () => this.feedbackForm.reset(),
  });
}
