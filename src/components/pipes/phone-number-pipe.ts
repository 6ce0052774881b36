import { Pipe, type PipeTransform } from '@angular/core';
import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/min';

/** A phone number in international form; nothing for a text that is none. */
@Pipe({ name: 'phoneNumber' })
export class PhoneNumberPipe implements PipeTransform {
  transform(number: unknown, region: CountryCode = 'DE'): string {
    return parsePhoneNumberFromString(String(number), region)?.formatInternational() ?? '';
  }
}
