import type { AbstractControl, ValidatorFn } from '@angular/forms';
import { AgreementType } from '@models/edition-enums';
import { BicPattern, EvseIdPattern } from '@models/patterns';
import { text, type TextParameters } from '../texts/translator';

/** Not anchored: what stands around an e-mail address does not matter. */
const emailPattern =
  /[a-z0-9!#$%&'*+/=?^_`{|}~-]+(?:\.[a-z0-9!#$%&'*+/=?^_`{|}~-]+)*@(?:[a-zA-Z0-9](?:[a-zA-Z0-9-]*[a-zA-Z0-9])?\.)+[a-zA-Z0-9](?:[a-zA-Z0-9-]*[a-zA-Z0-9])?/;

/**
 * A phone number as the server takes it, of digits, blanks, "-" and "+". People write "0931/555-12", too, and
 * "+49 (0)931 555".
 */
export const toPhoneNumber = (typed: string) =>
  typed
    .replace(/^(\s*(?:\+|00).*?)\(0\)/, '$1 ')
    .replace(/[\s()/.]+/g, ' ')
    .trim();

/** A rule for a field; `empty` says whether an empty field passes it. */
const rule =
  (key: string, holds: (value: string) => boolean, { empty = true } = {}): ValidatorFn =>
  ({ value }) =>
    (value || value === 0 ? holds(String(value)) : empty) ? null : { [key]: true };

const messages: Readonly<Record<string, string | undefined>> = {
  required: text('Bitte füllen Sie dieses Feld aus.'),
  minlength: text('Diese Eingabe ist zu kurz. Bitte mindestens {{requiredLength}} Zeichen verwenden.'),
  maxlength: text('Diese Eingabe ist zu lang. Bitte maximal {{requiredLength}} Zeichen verwenden.'),
  invalidIban: text('Diese IBAN ist ungültig.'),
  invalidBic: text('Diese BIC ist ungültig.'),
  invalidEmailAddress: text('Bitte geben Sie eine gültige E-Mail-Adresse ein.'),
  emailTaken: text('Zu dieser E-Mail-Adresse gibt es bereits ein Konto.'),
  invalidPhoneNumber: text('Bitte geben Sie eine gültige Telefonnummer ein.'),
  invalidEvseId: text('Diese Eingabe ist keine gültige EVSE-ID.'),
  invalidPassword: text(
    'Ihr Passwort muss aus mindestens {{requiredLength}} Zeichen bestehen und muss einen Großbuchstaben, einen Kleinbuchstaben eine Ziffer und ein Sonderzeichen enthalten.',
  ),
  invalidExternalIdIsOptional: text('Diese Nummer ist nicht gültig. Dieses Feld ist optional.'),
  invalidExternalIdIsRequired: text('Diese Nummer ist nicht gültig.'),
  equalTo: text('Der Wert stimmt nicht mit Ihrem Passwort überein.'),
  equalToEmail: text('Der Wert stimmt nicht mit Ihrer E-Mail-Adresse überein.'),
  mustBeChecked: text('Bitte kreuzen Sie dieses Feld an.'),
  agb: text('Bitte akzeptieren Sie die AGB.'),
  privacyPolicy: text('Bitte akzeptieren Sie die Datenschutzerklärung.'),
  invalidKORVELINUpperCase: text('Bitte nur große Buchstaben und Zahlen von 0 - 9 verwenden.'),
  unknownPlace: text('Bitte wählen Sie einen Vorschlag oder setzen Sie den Marker auf der Karte.'),
  invalidValue: text('Diese Eingabe ist ungültig.'),
  invalidLicensePlate: text(
    'Kein gültiges Kennzeichen Format. Bitte geben Sie das Kennzeichen im Format {{licensePlateFormat}} an.',
  ),
  notWhole: text('Bitte geben Sie eine ganze Zahl ein.'),
  max: text('Ihr individueller Erstattungswert kann nicht mehr als {{reimbursementValue}} ct/kWh betragen.'),
};

/** The app's rules for form fields and the message of each error. */
export class FormValidators {
  /** Raised by the server's password requirements for the rest of the run. */
  static passwordMinLength = 8;
  /** The edition's form of a licence plate, set by the form that asks for one. */
  static licensePlateRegex: RegExp | null = null;

  static readonly hasUppercase = (value: string) => /[A-ZÄÖÜ]/.test(value);
  static readonly hasLowercase = (value: string) => /[a-zäöüß]/.test(value);
  static readonly hasNumber = (value: string) => /[0-9]/.test(value);
  static readonly hasSpecialCharacter = (value: string) => /[^A-Za-z0-9ÄäÖöÜüß]/.test(value);
  static readonly hasMinLength = (value: string) => value.length >= FormValidators.passwordMinLength;

  static readonly emailValidator = rule('invalidEmailAddress', (value) => emailPattern.test(value));
  static readonly phoneValidator = rule('invalidPhoneNumber', (value) =>
    /^[0-9\-+\s]{8,}$/.test(toPhoneNumber(value)),
  );
  static readonly passwordValidator = rule(
    'invalidPassword',
    (value) =>
      FormValidators.hasUppercase(value) &&
      FormValidators.hasLowercase(value) &&
      FormValidators.hasNumber(value) &&
      FormValidators.hasSpecialCharacter(value) &&
      FormValidators.hasMinLength(value),
    { empty: false },
  );
  static readonly bicValidator = rule('invalidBic', (value) => BicPattern.test(value), { empty: false });
  static readonly validEvseId = rule('invalidEvseId', (value) => EvseIdPattern.test(value.toUpperCase()));
  static readonly licensePlateValidator = rule(
    'invalidLicensePlate',
    (value) => FormValidators.licensePlateRegex?.test(value) ?? true,
  );
  static readonly wholeNumberValidator = rule('notWhole', (value) => /^[0-9]*$/.test(value));
  static readonly addStationValidator = rule('invalidKORVELINUpperCase', (value) =>
    /^[A-Z0-9]*$/.test(value),
  );

  /** For a day as "YYYY-MM-DD"; both limits are included. */
  static dayBetween(min = '', max = '9999-12-31'): ValidatorFn {
    return rule('invalidValue', (day) => min <= day && day <= max);
  }

  /** The customer number in the edition's form. */
  static externalIdValidator(pattern: RegExp, required = false): ValidatorFn {
    return rule(
      required ? 'invalidExternalIdIsRequired' : 'invalidExternalIdIsOptional',
      (value) => pattern.test(value),
      { empty: !required },
    );
  }

  static checkboxTrue(agreementType?: AgreementType): ValidatorFn {
    const named = agreementType === AgreementType.AGB || agreementType === AgreementType.PRIVACYPOLICY;
    return ({ value }) => (value === true ? null : { [named ? agreementType : 'mustBeChecked']: true });
  }

  /** For a group: puts the error on the second field while the two differ, and clears its errors when not. */
  static equalTo(fieldA: string, fieldB: string, errorKey = 'equalTo'): ValidatorFn {
    return (group) => {
      const second = group.get(fieldB);
      second?.setErrors(group.get(fieldA)?.value === second.value ? null : { [errorKey]: true });
      return null;
    };
  }

  /** Nobody is told of a mistake before they have typed something and left the field, or tried to submit. */
  static isWrong({ invalid, touched, dirty }: AbstractControl): boolean {
    return invalid && touched && dirty;
  }

  /** The message of a wrong field's first error, with the values of its names; null when there is nothing to say. */
  static messageOf(control: AbstractControl): { text: string; parameters: TextParameters } | null {
    if (!FormValidators.isWrong(control)) return null;
    const [key, details] = Object.entries<TextParameters>(control.errors!)[0];
    const message = messages[key];
    const parameters =
      key === 'invalidPassword' ? { requiredLength: FormValidators.passwordMinLength } : details;
    return message ? { text: message, parameters } : null;
  }
}
