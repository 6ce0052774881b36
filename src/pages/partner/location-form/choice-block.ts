/*
 * Shows the chosen value, or a text that nothing is chosen, and a button that asks the parent to
 * open a picker. The block doesn't write to the control: the parent sets the value after `opened`,
 * and two signals derived from the control bring its new state back into the template.
 */
import { Component, input, output } from '@angular/core';
import type { AbstractControl } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { followControl } from '@core/forms/follow-control';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import { InfoButton } from '../info-button';

/** A part of a form whose value is chosen in a picker. */
@Component({
  selector: 'choice-block',
  imports: [ClientTextPipe, InfoButton, IonButton, TranslatePipe],
  template: `
    <section>
      <header>
        <h2>{{ heading() | translate }}</h2>
        @if (information(); as message) {
          <info-button [topic]="heading()" [message]="message" />
        }
      </header>
      <div aria-live="polite">
        @if (chosen(); as chosen) {
          <strong>{{ chosen.name }}</strong>
          <div class="hint">{{ chosen.description | translate }}</div>
        } @else if (missingText()) {
          <div [class]="isTouched() ? 'not-selected' : 'hint'">
            {{ missingText() | clientText | translate }}
          </div>
        }
      </div>
      <ion-button fill="outline" expand="block" (click)="opened.emit()">
        {{ buttonText() | translate }}
      </ion-button>
    </section>
  `,
  styles: `
    section {
      line-height: 1.4;
      overflow-wrap: anywhere;
    }
    header {
      display: flex;
      align-items: center;
      justify-content: space-between;
      min-height: var(--target);
      margin-top: calc(-1 * var(--space-s));
    }
    h2 {
      margin: 0;
    }
    .hint {
      white-space: pre-line;
    }
    .not-selected {
      color: var(--status-fault);
      font-weight: 700;
    }
  `,
})
export class ChoiceBlock {
  /**
   * Both '' and null stand for no choice. Any other value needs a name, while its description may
   * be missing.
   */
  readonly control =
    input.required<AbstractControl<{ readonly name: string; readonly description?: string } | '' | null>>();
  readonly heading = input.required<string>();
  /**
   * Left empty, no information icon is drawn.
   */
  readonly information = input('');
  /**
   * Left empty, nothing takes the place of a missing choice. Otherwise the text starts as a hint
   * and takes the error style by touch alone, whatever the control's validity.
   */
  readonly missingText = input('');
  readonly buttonText = input.required<string>();
  readonly opened = output();

  /**
   * Folds '' and null into undefined, the one case the template tests for.
   */
  protected readonly chosen = followControl(this.control, ({ value }) => value || undefined);
  /**
   * Nothing here marks the control as touched, so the error style waits for code outside, such as
   * a check of the whole form.
   */
  protected readonly isTouched = followControl(this.control, ({ touched }) => touched);
}
