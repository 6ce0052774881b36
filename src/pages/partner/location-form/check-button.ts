import { Component, ElementRef, inject, input, output } from '@angular/core';
import { type FormGroup, ReactiveFormsModule } from '@angular/forms';
import { SubmitButton } from '@components/forms/submit-button';
import { followControl } from '@core/forms/follow-control';
import { revealErrors } from '@core/forms/reveal-errors';

/** Leads to the review, or to what is missing. Its form holds no fields, so the Enter key in one does nothing. */
@Component({
  selector: 'check-button',
  imports: [ReactiveFormsModule, SubmitButton],
  template: `
    <form [formGroup]="form()" (ngSubmit)="validateForm()">
      <submit-button [label]="isPending() ? 'Wird geprüft...' : 'Daten prüfen'" [form]="form()" />
    </form>
  `,
})
export class CheckButton {
  readonly form = input.required<FormGroup>();
  readonly passed = output();

  protected readonly isPending = followControl(this.form, ({ pending }) => pending);
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  protected validateForm(): void {
    revealErrors(this.form(), this.element.parentElement!);
    if (this.form().valid) this.passed.emit();
  }
}
