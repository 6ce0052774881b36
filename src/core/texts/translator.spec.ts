/*
 * Checks how placeholders are filled; as `load` is not called, each key serves as its own text.
 */
import { TestBed } from '@angular/core/testing';
import { Translator } from './translator';

it('fills in values, and one that ends in a full stop ends the sentence', () => {
  const translate = (text: string) =>
    TestBed.inject(Translator).translate(text, { company: 'Tavek B.V.', town: 'Tavendaal' });
  expect(translate('{{company}} in {{town}}.')).toBe('Tavek B.V. in Tavendaal.');
  // The match takes the full stop after `{{company}}` along, so only the value's remains.
  expect(translate('Betaal aan {{company}}. Bel {{phone}}.')).toBe('Betaal aan Tavek B.V. Bel {{phone}}.');
});
