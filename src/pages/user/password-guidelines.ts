import { Component, DestroyRef, inject, input, type OnInit, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import type { FormControl } from '@angular/forms';
import { catchError, of, switchMap } from 'rxjs';
import { FormValidators } from '@core/forms/form-validators';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe } from '@core/texts/translator';
import { PasswordResource, type PasswordRequirements } from './password-resource';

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
  imports: [ClientTextPipe, TranslatePipe],
  templateUrl: './password-guidelines.html',
  styleUrl: './password-guidelines.css',
})
export class PasswordGuidelinesComponent implements OnInit {
  readonly formPassword = input.required<FormControl<string>>();
  /** Whether to tell how many former passwords are barred. */
  readonly useHistoryLimit = input(false);

  private readonly passwordResource = inject(PasswordResource);
  private readonly destroyRef = inject(DestroyRef);

  protected readonly rules = rules;
  protected readonly fulfilled = signal<readonly boolean[]>(rules.map(() => false));
  protected readonly passwordCanBeUsed = signal(false);
  protected readonly minLength = signal(FormValidators.passwordMinLength);
  protected readonly requirements = signal<Partial<PasswordRequirements>>({});

  ngOnInit(): void {
    void this.loadRequirements();
    this.formPassword()
      .valueChanges.pipe(
        // A verdict on a value that has changed since is of no use.
        switchMap((value) => this.judge(value)),
        takeUntilDestroyed(this.destroyRef),
      )
      .subscribe((canBeUsed) => {
        this.passwordCanBeUsed.set(canBeUsed);
        if (!canBeUsed && this.fulfilled().every(Boolean)) {
          this.formPassword().setErrors({ invalidPasswordCheck: true });
        }
      });
  }

  private judge(value: string) {
    this.fulfilled.set(rules.map(({ holds }) => holds(value)));
    this.passwordCanBeUsed.set(false);
    if (!this.fulfilled().every(Boolean)) return of(false);
    return this.passwordResource.validatePassword(value).pipe(catchError(() => of(false)));
  }

  private async loadRequirements(): Promise<void> {
    const data = await this.passwordResource.getPasswordRequirements().catch(() => undefined);
    if (!data) return;
    this.requirements.set(data);
    if (data.shouldBeComplex) {
      FormValidators.passwordMinLength = data.minLength;
      this.minLength.set(data.minLength);
    }
  }
}
