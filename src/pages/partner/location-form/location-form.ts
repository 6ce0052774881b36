import { inject } from '@angular/core';
import { NonNullableFormBuilder, type ValidatorFn, Validators } from '@angular/forms';
import { editedIn } from '@core/forms/edited-in';
import { ConsentStore } from '@core/session/consent-store';
import { findCountry, findCountryByCode } from '@models/country';
import type { LocationModel } from '@models/location';
import type { LocationRequest } from '@models/partner-records';

/** With the consent to the map service the geocoder fills the address; without it the user types its parts. */
export const isGoogleEnabled = () => !!inject(ConsentStore).hasGoogleConsent();

/** A text that was only typed into the search field is no place, also where a place stood before. */
const isPlace: ValidatorFn = ({ dirty }) => (dirty ? { unknownPlace: true } : null);

/** Name and place of a location. The order of the controls is the order in which the server gets them. */
export function locationForm() {
  const { required, minLength, maxLength } = Validators;
  const hasMap = isGoogleEnabled();
  const form = inject(NonNullableFormBuilder).group({
    name: ['', required],
    operator: ['', required],
    identifier: ['', [minLength(5), maxLength(5)]],
    address: ['', hasMap ? [required, isPlace] : []],
    directions: [''],
    street: ['', required],
    houseNumber: ['', hasMap ? [] : required],
    postcode: ['', required],
    city: ['', required],
    country: ['', required],
    countryId: ['', required],
    countryLong: ['', required],
    latitude: ['', required],
    longitude: ['', required],
  });

  form.controls.countryId.valueChanges.subscribe((id) => {
    const chosen = findCountry(id)?.data;
    if (chosen) form.patchValue({ country: chosen.alpha2.toUpperCase(), countryLong: chosen.name });
  });
  return form;
}

export type LocationForm = ReturnType<typeof locationForm>;

const oneLine = (street: string, postcode: string, city: string, country: string) =>
  `${street}, ${postcode} ${city}, ${country}`;

const number = String.raw`\d+(?: ?[a-z])?(?: ?[-–/] ?\d+(?: ?[a-z])?)*`;
const numberLast = new RegExp(String.raw`^(?<street>.*?\D),? ?(?<houseNumber>${number})$`, 'i');
const numberFirst = new RegExp(String.raw`^(?<houseNumber>${number}),? (?<street>.+)$`, 'i');

/** The server keeps street and house number as one text: "Am Markt 3-5b", "12 George Street". */
export function splitAddress(address: string): { street: string; houseNumber: string } {
  const line = address.trim();
  const { street = line, houseNumber = '' } = (numberLast.exec(line) ?? numberFirst.exec(line))?.groups ?? {};
  return { street: street.replace(/[, ]+$/, ''), houseNumber };
}

/** A stored location as the form holds it. */
export function toFormValue(location: LocationModel) {
  const [address, postcode, city] = [location.address ?? '', location.postal_code ?? '', location.city ?? ''];
  const country = findCountryByCode(location.country);
  const countryLong = country?.data.name ?? '';
  const { street, houseNumber } = splitAddress(address);
  return {
    name: location.name ?? '',
    operator: location.operator?.name ?? '',
    directions: location.directions ?? '',
    street,
    houseNumber,
    postcode,
    city,
    countryId: country?.id ?? '',
    country: location.country ?? '',
    countryLong,
    latitude: String(location.coordinates.latitude),
    longitude: String(location.coordinates.longitude),
    address: oneLine(address, postcode, city, countryLong),
  };
}

export function toLocationRequest(form: LocationForm): LocationRequest {
  // Most of Europe types a comma.
  const [latitude, longitude] = [form.controls.latitude, form.controls.longitude].map(({ value }) =>
    value.trim().replace(',', '.'),
  );
  const { address, street, houseNumber, postcode, city, countryId, countryLong } = form.controls;
  // A stored or found address stays as it is written until one of its parts is typed.
  const line = [street, houseNumber, postcode, city, countryId].some(({ dirty }) => dirty)
    ? oneLine(`${street.value} ${houseNumber.value}`.trim(), postcode.value, city.value, countryLong.value)
    : address.value;
  return { ...form.value, address: line, latitude, longitude };
}

/** What is edited of a stored location. The parts of its place belong together. */
export function editedInLocation(form: LocationForm): Readonly<Record<string, unknown>> {
  const edited = editedIn(form);
  const { name, operator, directions, ...place } = toLocationRequest(form);
  return Object.keys(place).some((part) => part in edited) ? { ...edited, ...place } : edited;
}
