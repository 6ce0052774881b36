/*
 * Turns a step number and a count into one status per step, drawn as circles with lines between
 * them. The status doubles as the CSS class, so the values of `StepStatus` have to match the
 * styles. To a screen reader the row is a single image, whose label names both numbers.
 */
import { Component, computed, input } from '@angular/core';
import { text, TranslatePipe } from '@core/texts/translator';
import { StepStatus } from '@models/screen-enums';

/** A circle for each step: filled when it is done, a ring while it lasts, grey before. */
@Component({
  selector: 'multi-step-indicator',
  imports: [TranslatePipe],
  template: `
    <div role="img" [attr.aria-label]="label | translate: { step: step(), count: count() }">
      @for (status of stepsStatuses(); track $index) {
        <span class="circle {{ status }}"></span>
        @if (!$last) {
          <span class="line {{ status }}"></span>
        }
      }
    </div>
  `,
  styles: `
    div {
      display: flex;
      align-items: center;
      justify-content: center;
    }
    .circle {
      width: 25px;
      height: 25px;
      border: 3px solid var(--brand-strong);
      border-radius: 50%;
    }
    .circle.incomplete {
      border-color: var(--line);
    }
    .line {
      width: 50px;
      height: 3px;
      background: var(--line);
    }
    span.finished {
      background: var(--brand-strong);
    }
  `,
})
export class MultiStepIndicatorComponent {
  /** Counted from 1. */
  readonly step = input.required<number>();
  readonly count = input.required<number>();

  protected readonly label = text('Schritt {{step}} von {{count}}');
  protected readonly stepsStatuses = computed(() =>
    Array.from({ length: this.count() }, (_, at) => {
      // Has to come first: at step 2 of 3, index 1 is also below 2 and would count as complete.
      // The result is complete, active, incomplete; a step of 4 would make all three complete.
      if (at + 1 === this.step()) return StepStatus.ACTIVE;
      return at < this.step() ? StepStatus.COMPLETE : StepStatus.INCOMPLETE;
    }),
  );
}
