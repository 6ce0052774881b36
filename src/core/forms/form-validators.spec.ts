/*
 * Runs the form rules on bare controls, without a template or TestBed. Tables of accepted and
 * refused values cover the simple rules; the later tests cover rules that take arguments, act on a
 * group or pick a message.
 */
import { FormControl, FormGroup, Validators, type ValidatorFn } from '@angular/forms';
import { AgreementType } from '@models/edition-enums';
import { FormValidators, toPhoneNumber } from './form-validators';

const check = (validator: ValidatorFn, value: unknown) => validator(new FormControl(value)) === null;

describe('FormValidators', () => {
  // The minimum length is static and the last test raises it to 10; left so, it would refuse
  // "Laden12!", which has 8 characters.
  afterEach(() => (FormValidators.passwordMinLength = 8));

  it.each<[keyof typeof FormValidators, valid: string[], invalid: string[]]>([
    ['emailValidator', ['', 'a.b@c-d.example', 'Mara@Demo.Example'], ['a@b', 'a b', '@c.example']],
    ['phoneValidator', ['', '0931 555', '+49-931-55', '(0931) 555'], ['0931555', '0931 abc55']],
    ['passwordValidator', ['Laden12!', 'Ähre_1234'], ['', 'Laden123', 'laden12!', 'Lade1!']],
    ['bicValidator', ['ABCDDEFF', 'abcddeffxxx', 'ABCDDE2A123'], ['', 'ABCDDE1A', 'ABCDDEFO', 'ABCDDEFFX12']],
    ['validEvseId', ['', 'DE*ABC*E1234', '+49*810*000*438', 'deabc1'], ['D*ABC*E1', 'DE*AB']],
    ['addStationValidator', ['', 'A1B2'], ['a1', 'A 1']],
  ])('%s', (name, valid, invalid) => {
    const validator = FormValidators[name] as ValidatorFn;
    // Comparing the misjudged values with an empty list makes a failure name them.
    expect(valid.filter((value) => !check(validator, value))).toEqual([]);
    expect(invalid.filter((value) => check(validator, value))).toEqual([]);
  });

  // A "(0)" goes only after "+" or "00", so the last number keeps its 0.
  it.each([
    ['0341/1234567', '0341 1234567'],
    ['(0341) 123456-0', '0341 123456-0'],
    ['+49 (0)931 555', '+49 931 555'],
    ['(0)931 5555', '0 931 5555'],
  ])('makes of the phone number %s what the server takes', (typed, sent) => {
    expect(toPhoneNumber(typed)).toBe(sent);
  });

  it('asks for a customer number in the edition’s form', () => {
    expect(FormValidators.externalIdValidator(/^\d{9}$/)(new FormControl(''))).toBeNull();
    expect(FormValidators.externalIdValidator(/^\d{9}$/, true)(new FormControl(''))).toEqual({
      invalidExternalIdIsRequired: true,
    });
  });

  it('compares fields of a group', () => {
    const fields = { a: new FormControl('x'), b: new FormControl('y') };
    const group = new FormGroup(fields, FormValidators.equalTo('a', 'b'));
    // Building the group already runs its validator, which puts the error on `b`, not on the
    // group.
    expect(fields.b.errors).toEqual({ equalTo: true });
    group.patchValue({ b: 'x' });
    expect(group.valid).toBe(true);
  });

  it('says the first error of a field once somebody has typed in it and left it', () => {
    const field = new FormControl('abc', [Validators.minLength(5), FormValidators.passwordValidator]);
    field.markAsTouched();
    // Touched alone is not enough: the field must be dirty too.
    expect(FormValidators.messageOf(field)).toBeNull();
    field.markAsDirty();
    // "abc" breaks both rules; `minLength` stands first in the array, so its error is the one
    // told.
    expect(FormValidators.messageOf(field)).toMatchObject({
      text: 'Diese Eingabe ist zu kurz. Bitte mindestens {{requiredLength}} Zeichen verwenden.',
      parameters: { requiredLength: 5 },
    });
    FormValidators.passwordMinLength = 10;
    // Six characters satisfy `minLength(5)`, which leaves the password error. That error carries
    // no length, so the 10 comes from `passwordMinLength`.
    field.setValue('abcdef');
    expect(FormValidators.messageOf(field)?.parameters).toEqual({ requiredLength: 10 });
    expect(FormValidators.checkboxTrue(AgreementType.AGB)(new FormControl(false))).toEqual({ agb: true });
  });
});
