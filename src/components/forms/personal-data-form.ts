/*
 * Builds the group of controls for a person's data and shows it as labelled fields. The factory
 * calls `inject`, so it has to run in an injection context, such as a field initializer; its
 * caller keeps the group and hands it to the component, whose fields write straight into it. The
 * two options decide which controls start disabled. Angular neither validates a disabled control
 * nor lists it in the group's `value`, so what isn't asked for can't make the form invalid.
 */
import { Component, inject, input } from '@angular/core';
import { FormControl, NonNullableFormBuilder, Validators } from '@angular/forms';
import { followControl } from '@core/forms/follow-control';
import { FormValidators } from '@core/forms/form-validators';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import { dayInYears } from '@models/server-values';
import { Salutation } from '@models/session-enums';
import { salutationLabels, SalutationPipe } from '../pipes/salutation-pipe';
import { DateField } from './date-field';
import { SelectField } from './select-field';
import { TextField } from './text-field';

/** The last day of birth of those who are of age. */
const latestBirthday = () => dayInYears(-18);

/** Company and date of birth are asked for only while their controls are enabled. */
export const personalDataForm = ({ asksCompany = false, asksDateOfBirth = false } = {}) =>
  inject(NonNullableFormBuilder).group({
    company: [{ value: '', disabled: !asksCompany }, Validators.required],
    salutation: new FormControl<Salutation | null>(Salutation.Herr, Validators.required),
    firstname: ['', Validators.required],
    surname: ['', Validators.required],
    dateOfBirth: [
      { value: '', disabled: !asksDateOfBirth },
      FormValidators.dayBetween('1900-01-01', latestBirthday()),
    ],
  });

/**
 * Derived from the factory, so that a control added there is known here too. `salutation` may be
 * null, the other values are strings.
 */
export type PersonalDataForm = ReturnType<typeof personalDataForm>;

/** Who somebody is. */
@Component({
  selector: 'personal-data-form',
  imports: [ClientTextPipe, DateField, SelectField, TextField, TranslatePipe],
  template: `
    @let controls = form().controls;
    @if (showTitle()) {
      <h2 class="form-heading">{{ 'Persönliche Daten' | translate }}</h2>
      <p class="hint">
        {{
          'Ihre persönlichen Daten und Ihre Adresse werden für die Rechnungsstellung benötigt.'
            | clientText
            | translate
        }}
      </p>
    }
    @if (asksCompany()) {
      <text-field
        label="Firma"
        required
        autocomplete="organization"
        autocapitalize="words"
        [control]="controls.company"
      />
    }
    <select-field
      label="Anrede"
      required
      autocomplete="honorific-prefix"
      [options]="salutations"
      [control]="controls.salutation"
    />
    <text-field
      label="Vorname"
      required
      autocomplete="given-name"
      autocapitalize="words"
      [control]="controls.firstname"
    />
    <text-field
      label="Nachname"
      required
      autocomplete="family-name"
      autocapitalize="words"
      [control]="controls.surname"
    />
    @if (controls.dateOfBirth.enabled) {
      <date-field
        label="Geburtsdatum"
        autocomplete="bday"
        min="1900-01-01"
        [max]="maxDate"
        [control]="controls.dateOfBirth"
      />
    }
  `,
})
export class PersonalDataFormComponent {
  /**
   * Edited in place: there is no output, and the owner of the group reads the values from it.
   */
  readonly form = input.required<PersonalDataForm>();
  readonly showTitle = input(true);

  /**
   * Comes from the same function as the validator's upper limit, so that field and validator
   * agree. The lower limit stands in both the template and the validator; change them together.
   */
  protected readonly maxDate = latestBirthday();
  /**
   * Worked out once per instance. The labels are source texts, which the select translates.
   */
  protected readonly salutations = inject(SalutationPipe)
    .filterSalutation(Object.values(Salutation))
    .map((value) => ({ value, label: salutationLabels[value] }));
  /**
   * A function, as a required input can't be read yet while the fields are initialized.
   */
  protected readonly asksCompany = followControl(
    () => this.form().controls.company,
    ({ enabled }) => enabled,
  );
}
