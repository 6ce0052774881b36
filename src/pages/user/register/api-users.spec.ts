/*
 * Pins down the exact request bodies of the three kinds of registration. Each case changes some
 * form data, sends it through `toApiUser`, `toApiEmployee` or `toApiPartner` and then `formBody`,
 * and compares the whole string. Field names, their order, the escaping and the absence of
 * optional fields are therefore all part of the expectation. The constants at the top are pieces
 * of bodies that several cases share.
 */
import { formBody } from '@core/rest/form-body';
import { findCountry } from '@models/country';
import { Salutation, Usage } from '@models/session-enums';
import { toApiEmployee, toApiPartner, toApiUser } from './api-users';
import type { EmployeeRegisterData, EndUserRegisterData, PartnerRegisterData } from './register-forms';

const personalData = {
  company: '',
  salutation: Salutation.Frau,
  firstname: 'Eva',
  surname: 'Roth',
  dateOfBirth: '',
};
/**
 * The ampersand would split the field if it were not escaped; it must arrive as `R%26D`.
 */
const withCompany = { ...personalData, company: 'R&D' };
const address = { street: 'Am Tor', houseNumber: '1', zip: '1010', city: 'Wien', country: findCountry(163)! };
const userData = {
  usernames: { username: 'Eva@X.at', username2: 'Eva@X.at' },
  passwords: { password: 'A b=1', password2: 'A b=1' },
};
const common = { personalData, address, userData, phoneHome: '', phoneBusiness: '' };

const login = 'username=eva%40x.at&password=A%20b%3D1';
const name = 'salutation=2&firstname=Eva&surname=Roth';
const home = 'street=Am%20Tor&houseNumber=1&city=Wien&zip=1010&countryId=163';
/**
 * Without numbers, these bodies still carry the four fields, but empty.
 */
const noPhones = 'phoneHomeAreaCode=&phoneHome=&phoneBusinessAreaCode=&phoneBusiness=';
/**
 * An agreement that has no box in the form is sent as 0, not left out.
 */
const termsOnly =
  'acceptCurrentAgb=1&acceptCurrentPrivacyPolicy=0&advertisingAgreementEMail=0&advertisingAgreementPhone=0&advertisingAgreementMail=0';

/** Each case gives its body in pieces, in their order. */
type Case<Data> = [string, Partial<Data>, boolean, string[]];

// The e-mail field follows the usage alone: an employer with private usage sends `business=1` and
// yet `emailPrivate`.
describe('the body of a registration', () => {
  it.each<Case<EndUserRegisterData>>([
    [
      'a private driver',
      {},
      false,
      [
        'usage=1&business=0&isEmployer=0',
        login,
        'emailPrivate=eva%40x.at&company=',
        name,
        'dateOfBirth=1900-01-01',
        home,
        noPhones,
        termsOnly,
      ],
    ],
    [
      'a business with all that is optional',
      {
        usage: Usage.Business,
        personalData: { ...withCompany, dateOfBirth: '1990-05-17' },
        phoneHome: '0123/4567',
        phoneBusiness: '+4312345',
        externalIdForm: { externalId: '77' },
        orderRfid: true,
        agreements: {
          agb: true,
          privacyPolicy: true,
          email: true,
          tel: false,
          mail: true,
          businessAccount: true,
        },
      },
      false,
      [
        'usage=2&business=1&isEmployer=0',
        login,
        'emailBusiness=eva%40x.at&company=R%26D',
        name,
        'dateOfBirth=1990-05-17',
        home,
        'phoneHomeAreaCode=&phoneHome=0123%204567&phoneBusinessAreaCode=&phoneBusiness=%2B4312345',
        'acceptCurrentAgb=1&acceptCurrentPrivacyPolicy=1&advertisingAgreementEMail=1&advertisingAgreementPhone=0&advertisingAgreementMail=1',
        'externalId=77&extCustomerId=77&orderRfid=true',
      ],
    ],
    [
      'an employer',
      { personalData: withCompany },
      true,
      [
        'usage=1&business=1&isEmployer=1',
        login,
        'emailPrivate=eva%40x.at&company=R%26D',
        name,
        'dateOfBirth=1900-01-01',
        home,
        noPhones,
        termsOnly,
      ],
    ],
  ])('of %s', (_, changes, isEmployer, body) => {
    // The changes replace whole top-level entries and are not merged into them, so a case that
    // alters `personalData` or `agreements` has to give the complete object.
    const data = {
      ...common,
      usage: Usage.Private,
      externalIdForm: { externalId: '' },
      orderRfid: false,
      agreements: { agb: true },
      ...changes,
    };
    // Object keys keep the order in which they were added, so moving a field in `toApiUser` fails
    // this comparison.
    expect(formBody(toApiUser(data, isEmployer))).toBe(body.join('&'));
  });

  // The empty case shows that `referenceField1` and `referenceField2` vanish without a value,
  // whereas `phoneMobile` is sent empty.
  it.each<[Partial<EmployeeRegisterData>, string]>([
    [{}, 'phoneMobile=&code=T1'],
    [
      { phoneMobile: '01711234', licensePlate: 'K A 1', costCentre: '47' },
      'phoneMobile=01711234&code=T1&referenceField1=K%20A%201&referenceField2=47',
    ],
  ])('of an employee with %o', (changes, end) => {
    const data = { ...common, phoneMobile: '', code: 'T1', licensePlate: '', costCentre: '', ...changes };
    expect(formBody(toApiEmployee(data))).toBe(
      [login, 'emailBusiness=eva%40x.at', name, home, noPhones, 'phoneMobileAreaCode=', end].join('&'),
    );
  });

  // Present in every partner case, but it may show up in the body only where `isDeviating` is
  // true.
  const recipient = {
    personalData: {
      ...personalData,
      company: 'Kasse',
      salutation: Salutation.Ohne,
      firstname: 'Max',
      surname: 'Grau',
    },
    address: { ...address, street: 'Ring', houseNumber: '9', zip: '8010', city: 'Graz' },
  };
  // The blank in the VAT id tells the two settings apart: `AT%20U1` when blanks are kept, `ATU1`
  // when they are deleted.
  const companyData = { address, phone: '01234567', business: { ustIdNr: 'AT U1', agreements: {} } };
  // Unlike in the other registrations, the username keeps its capitals here.
  const partner =
    'salutation=2&username=Eva%40X.at&password=A%20b%3D1&firstname=Eva&surname=Roth&zip=1010&city=Wien&street=Am%20Tor&houseNumber=1&productCode=&iban=AT61%201904';
  // A null is written out as the word `null`, as `campaignId` shows, and differs from an empty
  // field.
  const contact =
    'countryId=163&campaignId=null&emailPrivate=&emailBusiness=Eva%40X.at&phoneHomeAreaCode=&phoneMobile=';
  // Expected for a private person, and also for a business that left its phone empty.
  const noPhone = 'phoneBusinessAreaCode=null&phoneBusiness=null';
  // The company is not among these, because `billing_company` is sent for a business only.
  const sameBilling =
    'billing_salutation=2&billing_firstname=Eva&billing_surname=Roth&billing_street=Am%20Tor&billing_houseNumber=1&billing_phone=&billing_fax=&billing_email=&billing_zip=1010&billing_city=Wien';

  // The private person still has a company, a phone and a VAT id in the data from before the usage
  // changed. The body must hold none of them: `company` and `billing_company` are gone, the phone
  // is null and the VAT id empty.
  it.each<Case<PartnerRegisterData>>([
    [
      'a business',
      {},
      false,
      [
        'business=1',
        partner,
        'company=R%26D',
        contact,
        'phoneBusinessAreaCode=&phoneBusiness=01234567&vatIdentificationNumber=AT%20U1&billing_company=R%26D',
        sameBilling,
        'acceptCurrentPrivacyPolicy=1',
      ],
    ],
    [
      'a private person, who had begun as a business',
      { person: { usage: Usage.Private, personalData: withCompany }, agreements: {} },
      false,
      [
        'business=0',
        partner,
        contact,
        noPhone,
        'vatIdentificationNumber=',
        sameBilling,
        'acceptCurrentPrivacyPolicy=0',
      ],
    ],
    [
      'one with a billing address, where phones and blanks in the VAT id are unwanted',
      { billingAddress: { isDeviating: true, recipient }, companyData: { ...companyData, phone: '' } },
      true,
      [
        'business=1',
        partner,
        'company=R%26D',
        contact,
        noPhone,
        'vatIdentificationNumber=ATU1&billing_company=Kasse',
        'billing_salutation=9&billing_firstname=Max&billing_surname=Grau&billing_street=Ring&billing_houseNumber=9&billing_phone=&billing_fax=&billing_email=&billing_zip=8010&billing_city=Graz',
        'acceptCurrentPrivacyPolicy=1',
      ],
    ],
  ])('of a site partner: %s', (_, changes, deletesVatSpaces, body) => {
    // Account holder, BIC and bank name are filled in to show that only the IBAN reaches the body.
    const data = {
      person: { usage: Usage.Business, personalData: withCompany },
      companyData,
      billingAddress: { isDeviating: false, recipient },
      userData,
      bankAccount: { accountHolder: 'Eva', iban: 'AT61 1904', bic: 'B', bankname: 'Bank', activeFrom: '' },
      agreements: { privacyPolicy: true },
      ...changes,
    };
    expect(formBody(toApiPartner(data, deletesVatSpaces))).toBe(body.join('&'));
  });
});
