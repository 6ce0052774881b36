/** What the review shows of each registration form. */
import { countryName } from '@components/pipes/country-name-pipe';
import { salutationLabels } from '@components/pipes/salutation-pipe';
import { text } from '@core/texts/translator';
import { AgreementType } from '@models/edition-enums';
import { Usage } from '@models/session-enums';
import type { AgreementSection } from './agreements';
import type {
  EmployeeRegisterData,
  EndUserRegisterData,
  PartnerRegisterData,
  RegisterAddress,
  RegisterPersonalData,
} from './register-forms';

/** A row with neither `value` nor `word` is left out, and so is a group without rows. */
interface Row {
  /**
   * May be missing where the text speaks for itself, as with the RFID card or the invitation code.
   */
  readonly label?: string;
  /** Shown as it is. */
  readonly value?: string;
  /** A source text. */
  readonly word?: string;
}

/**
 * A group that has lost all its rows still stands in the array, with `rows` empty; an empty cost
 * centre gives such a group.
 */
export interface SummaryGroup {
  readonly title: string;
  readonly rows: readonly Row[];
}

/**
 * Accepts false so that callers can write `condition && row`. An empty string counts as nothing
 * entered, so an optional field left blank brings no row.
 */
const group = (title: string, ...rows: (Row | false)[]): SummaryGroup => ({
  title,
  rows: rows.filter((row): row is Row => !!row && !!(row.value || row.word)),
});

/**
 * Gives false for a private account, which `group` then drops.
 */
const companyRow = ({ company }: RegisterPersonalData, isBusiness: boolean) =>
  isBusiness && { label: text('Firma'), value: company };

/**
 * The date is turned round from its input form: '1990-05-17' becomes '17.05.1990'. An empty date
 * stays an empty string and its row drops out. The salutation is compared with null, so that a
 * value of 0 would still be shown.
 */
const nameRows = (person: RegisterPersonalData, isBusiness = false) => [
  person.salutation !== null && { label: text('Anrede'), word: salutationLabels[person.salutation] },
  companyRow(person, isBusiness),
  { label: text('Vorname'), value: person.firstname },
  { label: text('Nachname'), value: person.surname },
  { label: text('Geburtsdatum'), value: person.dateOfBirth.split('-').reverse().join('.') },
];

/**
 * The country is tested first, so that countryName is not called for an empty one.
 */
const addressRows = ({ street, houseNumber, zip, city, country }: RegisterAddress) => [
  { label: text('Straße'), value: street },
  { label: text('Hausnummer'), value: houseNumber },
  { label: text('Postleitzahl'), value: zip },
  { label: text('Ort'), value: city },
  !!country && { label: text('Land'), value: countryName(country) },
];

/**
 * The two groups that customers, employers and employees have in common. The caller's rows come
 * first and the e-mail address, which is the user name, closes the first group.
 */
function personAndAddress(data: EndUserRegisterData | EmployeeRegisterData, ...rows: (Row | false)[]) {
  const email = { label: text('E-Mail-Adresse'), value: data.userData.usernames.username };
  return [
    group(text('Persönliche Daten'), ...rows, email),
    group(text('Adressdaten'), ...addressRows(data.address)),
  ];
}

const phoneRows = ({ phoneHome, phoneBusiness }: EndUserRegisterData | EmployeeRegisterData) => [
  { label: text('Telefon Privat'), value: phoneHome },
  { label: text('Telefon Geschäftlich'), value: phoneBusiness },
];

/**
 * Short labels for the advertising channels. Agreements of another type are shown with their own
 * text.
 */
const channels: Partial<Record<AgreementType, string>> = {
  [AgreementType.TELEPHONE]: text('advert_tel'),
  [AgreementType.EMAIL]: text('advert_email'),
  [AgreementType.MAIL]: text('advert_mail'),
};

/**
 * Without an advertising section there are no consent rows, and its group is left with an empty
 * title and no rows.
 */
export function summariseCustomer(
  data: EndUserRegisterData,
  advertising: AgreementSection | undefined,
  offersRfid: boolean,
): SummaryGroup[] {
  const isBusiness = data.usage === Usage.Business;
  // Each agreement gets a row, refused ones included, so the user sees both answers before
  // sending.
  const consents = (advertising?.agreements ?? []).map((agreement) => ({
    label: channels[agreement.type] ?? agreement.text,
    word: data.agreements[agreement.type] ? text('Zugestimmt') : text('Nicht zugestimmt'),
  }));
  return [
    ...personAndAddress(
      data,
      ...nameRows(data.personalData, isBusiness),
      { label: text('Telefon'), value: data.phoneHome },
      { label: text('Kundennummer'), value: data.externalIdForm.externalId },
    ),
    group(advertising?.title ?? '', ...consents),
    group(
      text('Sonstiges'),
      { label: text('Nutzung'), word: isBusiness ? text('Gewerbliches Konto') : text('Privates Konto') },
      offersRfid && {
        word: data.orderRfid
          ? text('Eine RFID-Karte wird bestellt.')
          : text('Eine RFID-Karte wird nicht bestellt.'),
      },
    ),
  ];
}

/**
 * Leaves out the flag for a business, so a company name does not appear even if the data holds
 * one.
 */
export const summariseEmployer = (data: EndUserRegisterData) =>
  personAndAddress(data, ...nameRows(data.personalData), ...phoneRows(data));

/**
 * Code, licence plate and cost centre are groups of their own with a single unlabelled row, since
 * the title already names the value.
 */
export const summariseEmployee = (data: EmployeeRegisterData) => [
  ...personAndAddress(data, ...nameRows(data.personalData), ...phoneRows(data), {
    label: text('Telefon Mobil'),
    value: data.phoneMobile,
  }),
  group(text('Einladungscode'), { value: data.code }),
  group(text('Kennzeichen'), { value: data.licensePlate }),
  group(text('Kostenstelle'), { value: data.costCentre }),
];

/**
 * The data is the raw value of the form, which keeps entries of disabled controls. Usage and
 * `isDeviating` therefore decide what is shown, not whether a field is empty: a company name typed
 * before switching to private stays in the data but gets no row. The company stands with the
 * address here, so the first group calls nameRows without the business flag.
 */
export function summarisePartner(data: PartnerRegisterData): SummaryGroup[] {
  const { person, companyData, billingAddress, bankAccount } = data;
  // These are the billing recipient's data, not those of the partner, whose own stand in `person`
  // and `companyData`. They are shown only if the billing address deviates; otherwise that group
  // has no rows.
  const { personalData, address } = billingAddress.recipient;
  const isBusiness = person.usage === Usage.Business;
  return [
    group(text('Persönliche Daten'), ...nameRows(person.personalData), {
      label: text('E-Mail'),
      value: data.userData.usernames.username,
    }),
    group(
      isBusiness ? text('Geschäftsadresse') : text('Anschrift'),
      companyRow(person.personalData, isBusiness),
      ...addressRows(companyData.address),
      isBusiness && { label: text('USt-IdNr.'), value: companyData.business.ustIdNr },
      { label: text('Telefon'), value: companyData.phone },
    ),
    group(
      text('Bankverbindung'),
      { label: text('Kontoinhaber'), value: bankAccount.accountHolder },
      { label: text('IBAN'), value: bankAccount.iban },
      { label: text('BIC'), value: bankAccount.bic },
      { label: text('Bank'), value: bankAccount.bankname },
    ),
    group(
      text('Abweichende Rechnungsadresse'),
      ...(billingAddress.isDeviating ? [...nameRows(personalData, isBusiness), ...addressRows(address)] : []),
    ),
  ];
}
