/*
 * Ticks off the local rules for a new password and, once all of them hold, asks the server about
 * it. Each value of the parent's form control runs through the rules into `fulfilled`, then into
 * the server check, whose verdict is written back onto the same control as pending, an error or
 * none. The requirements load alongside and may change the minimum length, which sends the current
 * value through again.
 */
import { Component, DestroyRef, inject, input, type OnInit, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import type { FormControl } from '@angular/forms';
import { startWith } from 'rxjs';
import { followControl } from '@core/forms/follow-control';
import { FormValidators } from '@core/forms/form-validators';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe } from '@core/texts/translator';
import { PasswordResource } from './password-resource';
import { FailedCheck, ServerCheck } from './server-check';

/**
 * The order counts: `fulfilled` holds one result per rule at the same index.
 */
const rules = [
  { holds: FormValidators.hasUppercase, label: text('enthält mindestens einen Großbuchstaben') },
  { holds: FormValidators.hasLowercase, label: text('enthält mindestens einen Kleinbuchstaben') },
  { holds: FormValidators.hasNumber, label: text('enthält mindestens eine Zahl') },
  {
    holds: FormValidators.hasSpecialCharacter,
    label: text('enthält mindestens ein Sonderzeichen'),
    examples: '!"§$%&\\/()=?_@#*:;+-',
  },
  { holds: FormValidators.hasMinLength, label: text('PasswordRequirementCharacterLength') },
];

/** The checklist under a new password: what it still lacks, and whether the server takes it. */
@Component({
  selector: 'password-guidelines',
  imports: [ClientTextPipe, FailedCheck, TranslatePipe],
  templateUrl: './password-guidelines.html',
  styleUrl: './password-guidelines.css',
  host: { id: 'password-guidelines' },
})
export class PasswordGuidelinesComponent implements OnInit {
  readonly formPassword = input.required<FormControl<string>>();
  /** Whether to tell how many former passwords are barred. */
  readonly useHistoryLimit = input(false);

  private readonly passwordResource = inject(PasswordResource);
  private readonly destroyRef = inject(DestroyRef);

  protected readonly rules = rules;
  /** An empty field lacks nothing yet. */
  protected readonly hasBegun = followControl(this.formPassword, ({ dirty }) => dirty);
  protected readonly fulfilled = signal<readonly boolean[]>(rules.map(() => false));
  protected readonly check = new ServerCheck(
    (password) => this.passwordResource.validatePassword(password),
    (verdict) => {
      // Without a verdict the control keeps the errors that its own validators gave it.
      if (verdict === 'unchecked') return;
      if (verdict === 'pending') return this.formPassword().markAsPending();
      const isBarred = verdict === 'refused' || verdict === 'failed';
      // `setErrors` replaces all errors of the control, so null also clears an earlier
      // `invalidPasswordCheck`.
      this.formPassword().setErrors(isBarred ? { invalidPasswordCheck: true } : null);
    },
  );
  protected readonly minLength = signal(FormValidators.passwordMinLength);
  protected readonly historyLimit = signal<number | null>(null);

  ngOnInit(): void {
    void this.loadRequirements();
    // `valueChanges` does not emit the value that is already there, hence `startWith`.
    this.formPassword()
      .valueChanges.pipe(startWith(this.formPassword().value), takeUntilDestroyed(this.destroyRef))
      .subscribe((value) => {
        this.fulfilled.set(rules.map(({ holds }) => holds(value)));
        // One broken rule passes undefined instead of the password.
        this.check.start(this.fulfilled().every(Boolean) ? value : undefined);
      });
  }

  private async loadRequirements(): Promise<void> {
    // On failure the app's own minimum stays and no history limit is shown.
    const data = await this.passwordResource.getPasswordRequirements().catch(() => undefined);
    if (!data) return;
    this.historyLimit.set(data.historyLimit);
    if (data.minLength) {
      // This is shared by the whole app and outlasts the component. It must be set before
      // `updateValueAndValidity`, which emits the value again and so reruns the rules.
      FormValidators.passwordMinLength = data.minLength;
      this.minLength.set(data.minLength);
      // Somebody may have typed one by now.
      this.formPassword().updateValueAndValidity();
    }
  }
}
