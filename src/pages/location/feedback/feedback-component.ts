import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '../../../components/page-header';
import { TextField } from '../../../components/text-field';
import { validityOf } from '../../../core/forms/form-validity';
import { Overlays } from '../../../core/overlays/overlays';
import { Utilities } from '../../../core/overlays/utilities';
import { messageOf } from '../../../core/rest/envelope';
import { text, TranslatePipe } from '../../../core/texts/translator';
import { FeedbackResource } from './feedback-resource';
import { MessageField } from './message-field';

/** Where users say what they think of the app and the network. */
@Component({
  selector: 'feedback-component',
  imports: [IonButton, IonContent, MessageField, PageHeader, ReactiveFormsModule, TextField, TranslatePipe],
  templateUrl: './feedback-component.html',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class FeedbackComponent {
  protected readonly overlays = inject(Overlays);
  private readonly feedbackResource = inject(FeedbackResource);
  private readonly utilities = inject(Utilities);

  protected readonly feedbackForm = inject(NonNullableFormBuilder).group({
    subject: ['', Validators.required],
    message: ['', Validators.required],
  });
  protected readonly isValid = validityOf(this.feedbackForm);

  protected async sendFeedback(): Promise<void> {
    if (this.feedbackForm.invalid) return;
    const { subject, message } = this.feedbackForm.getRawValue();
    try {
      await this.overlays.whileLoading(() => this.feedbackResource.submitEmobilityFeedback(subject, message));
    } catch (error) {
      this.utilities.displayToast(messageOf(error));
      return;
    }
    this.utilities.displayToast(text('Ihre Nachricht wurde übermittelt.'));
    this.feedbackForm.reset();
  }
}
