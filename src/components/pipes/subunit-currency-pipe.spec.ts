/*
 * Checks the pipe with the real currency service under the German locale: the default currency,
 * one with its own subunit, and one without.
 */
import { registerLocaleData } from '@angular/common';
import german from '@angular/common/locales/de';
import { LOCALE_ID } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { SubunitCurrencyPipe } from './subunit-currency-pipe';

it('shows amounts in what their currency is divided into', () => {
  // `formatNumber` throws for `de` if its data isn't registered first.
  registerLocaleData(german);
  TestBed.configureTestingModule({ providers: [{ provide: LOCALE_ID, useValue: 'de' }] });
  const pipe = TestBed.inject(SubunitCurrencyPipe);
  expect(pipe.transform(39)).toBe('39,00\u00a0ct');
  expect(pipe.transform(12.3456, 'CHF')).toBe('12,3456\u00a0Rp.');
  // No subunit here, so 195 is divided by 100 and the code follows.
  expect(pipe.transform(195, 'RON')).toBe('1,95\u00a0RON');
});
