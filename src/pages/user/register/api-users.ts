/** What the server gets of each registration form. The fields are sent in the order in which they stand here. */
import { toPhoneNumber } from '@core/forms/form-validators';
import { Usage } from '@models/session-enums';
import type {
  EmployeeRegisterData,
  EndUserRegisterData,
  PartnerRegisterData,
  RegisterAddress,
  RegisterPersonalData,
  RegisterUserData,
} from './register-forms';

/** The server wants a date where the user gave none. */
const unknownDateOfBirth = '1900-01-01';

/**
 * Undefined gives 0 as well, which covers agreements that the form has no box for.
 */
const flag = (isSet: boolean | undefined) => (isSet ? 1 : 0);

const credentialsOf = ({ usernames, passwords }: RegisterUserData) => ({
  username: usernames.username.toLowerCase(),
  password: passwords.password,
});

const nameOf = ({ salutation, firstname, surname }: RegisterPersonalData) => ({
  salutation,
  firstname,
  surname,
});

/**
 * Without a chosen country `countryId` is undefined.
 */
const addressOf = ({ street, houseNumber, city, zip, country }: RegisterAddress) => ({
  street,
  houseNumber,
  city,
  zip,
  countryId: country?.id,
});

/** The area code is typed with the number. */
const phonesOf = ({ phoneHome, phoneBusiness }: EndUserRegisterData | EmployeeRegisterData) => ({
  phoneHomeAreaCode: '',
  phoneHome: toPhoneNumber(phoneHome),
  phoneBusinessAreaCode: '',
  phoneBusiness: toPhoneNumber(phoneBusiness),
});

/**
 * Builds the body for drivers and employers alike. The employer flag forces `business` to 1 but
 * leaves `usage` as chosen, and `usage` alone decides which e-mail field is sent.
 */
export function toApiUser(data: EndUserRegisterData, isEmployer: boolean) {
  const { usage, personalData, agreements, orderRfid } = data;
  const { externalId } = data.externalIdForm;
  const credentials = credentialsOf(data.userData);
  // The conditional spreads add nothing for an empty string or false, so those fields are absent
  // rather than empty. An external id of `77` is sent twice, as `externalId` and as
  // `extCustomerId`.
  return {
    usage,
    business: flag(isEmployer || usage === Usage.Business),
    isEmployer: flag(isEmployer),
    ...credentials,
    [usage === Usage.Private ? 'emailPrivate' : 'emailBusiness']: credentials.username,
    company: personalData.company,
    ...nameOf(personalData),
    dateOfBirth: personalData.dateOfBirth || unknownDateOfBirth,
    ...addressOf(data.address),
    ...phonesOf(data),
    acceptCurrentAgb: flag(agreements.agb),
    acceptCurrentPrivacyPolicy: flag(agreements.privacyPolicy),
    advertisingAgreementEMail: flag(agreements.email),
    advertisingAgreementPhone: flag(agreements.tel),
    advertisingAgreementMail: flag(agreements.mail),
    ...(externalId && { externalId, extCustomerId: externalId }),
    ...(orderRfid && { orderRfid }),
  };
}

/**
 * The username doubles as the business e-mail, whatever kind of address it is. Licence plate and
 * cost centre travel as numbered reference fields, and only when filled in.
 */
export function toApiEmployee(data: EmployeeRegisterData) {
  const { phoneMobile, code, licensePlate, costCentre } = data;
  const credentials = credentialsOf(data.userData);
  return {
    ...credentials,
    emailBusiness: credentials.username,
    ...nameOf(data.personalData),
    ...addressOf(data.address),
    ...phonesOf(data),
    phoneMobileAreaCode: '',
    phoneMobile: toPhoneNumber(phoneMobile),
    code,
    ...(licensePlate && { referenceField1: licensePlate }),
    ...(costCentre && { referenceField2: costCentre }),
  };
}

/**
 * Differs from the other two bodies: the username is not put in lower case, the billing fields are
 * always sent, and missing values are partly null.
 */
export function toApiPartner(data: PartnerRegisterData, deletesVatSpaces: boolean) {
  const { usage, personalData } = data.person;
  const { address, phone, business } = data.companyData;
  const { username } = data.userData.usernames;
  const isBusiness = usage === Usage.Business;
  // Without a deviating recipient, the partner's own name and address are repeated as billing
  // data. Input left in the hidden recipient is then ignored.
  const billing = data.billingAddress.isDeviating ? data.billingAddress.recipient : { personalData, address };
  // An empty number becomes null, just like that of a private person.
  const businessPhone = (isBusiness && toPhoneNumber(phone)) || null;
  // The form may still hold a VAT id from before the usage was switched to private, so it is
  // blanked here.
  const vatId = isBusiness ? business.ustIdNr : '';
  // The area code follows the phone: null without a number, otherwise an empty string. The spreads
  // stand in the middle because their place decides where the company fields come in the body.
  return {
    business: flag(isBusiness),
    salutation: personalData.salutation,
    username,
    password: data.userData.passwords.password,
    firstname: personalData.firstname,
    surname: personalData.surname,
    zip: address.zip,
    city: address.city,
    street: address.street,
    houseNumber: address.houseNumber,
    productCode: '',
    iban: data.bankAccount.iban,
    ...(isBusiness && { company: personalData.company }),
    countryId: address.country?.id,
    campaignId: null,
    emailPrivate: '',
    emailBusiness: username,
    phoneHomeAreaCode: '',
    phoneMobile: '',
    phoneBusinessAreaCode: businessPhone && '',
    phoneBusiness: businessPhone,
    vatIdentificationNumber: deletesVatSpaces ? vatId.replace(/\s/g, '') : vatId,
    ...(isBusiness && { billing_company: billing.personalData.company }),
    billing_salutation: billing.personalData.salutation,
    billing_firstname: billing.personalData.firstname,
    billing_surname: billing.personalData.surname,
    billing_street: billing.address.street,
    billing_houseNumber: billing.address.houseNumber,
    billing_phone: '',
    billing_fax: '',
    billing_email: '',
    billing_zip: billing.address.zip,
    billing_city: billing.address.city,
    acceptCurrentPrivacyPolicy: flag(data.agreements.privacyPolicy),
  };
}
