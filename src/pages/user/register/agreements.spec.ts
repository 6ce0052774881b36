/*
 * Checks how `arrangeAgreements` sorts, places and completes the agreements. Each case gives
 * section types, entries and whether a privacy policy exists. The result is flattened to one
 * string, with a star after each required box, so that order and grouping are compared too.
 */
import type { AgreementEntry } from '@models/client-edition';
import type { AgreementSectionType } from '@models/edition-enums';
import { arrangeAgreements } from './agreements';

/**
 * The texts play no part in the arrangement, so the cases leave them out and the test fills in
 * empty ones.
 */
type Entries = Omit<AgreementEntry, 'text'>[];

describe('the agreements of a registration', () => {
  it.each<[string, AgreementSectionType[], Entries, boolean, string]>([
    ['an edition without any', [], [], true, 'agb&privacypolicy: agb* | undefined: privacyPolicy*'],
    ['a server without a privacy policy', [], [], false, 'agb&privacypolicy: agb*'],
    [
      'an own box in place of the usual one',
      ['agb&privacypolicy'],
      [{ type: 'privacyPolicy', section: 'agb&privacypolicy' }],
      true,
      'agb&privacypolicy: privacyPolicy agb*',
    ],
    [
      'no section for the terms, and orders of their own',
      ['privacyPolicy', 'advert'],
      [{ type: 'email', section: 'advert', order: 9 }, { type: 'tel', section: 'advert', order: 0 }, {}],
      true,
      'privacyPolicy: privacyPolicy* | advert: tel email | undefined: agb* undefined',
    ],
    [
      'one type in two sections',
      ['advert'],
      [
        { type: 'tel', section: 'advert' },
        { type: 'tel', section: 'tel' },
      ],
      false,
      'advert: tel | agb&privacypolicy: agb*',
    ],
  ])('%s', (_, sections, entries, hasPrivacyPolicy, expected) => {
    // In the case with orders of their own, `tel` has order 0 and index 1, which gives 2, so it
    // comes before `email` with 9.
    const arranged = arrangeAgreements(
      sections.map((type) => ({ type, title: '' })),
      entries.map((entry) => ({ ...entry, text: '' })),
      hasPrivacyPolicy,
    ).map(
      ({ type, agreements }) =>
        `${type}: ${agreements.map((box) => box.type + (box.required ? '*' : '')).join(' ')}`,
    );
    expect(arranged.join(' | ')).toBe(expected);
  });
});
