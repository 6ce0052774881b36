/*
 * Pins down that states are recognised whatever their case, both when they are counted and when
 * they are coloured.
 */
import { sumStatuses, toneOf } from './device-status';

describe('sumStatuses', () => {
  it('counts every spelling of a state, and what it does not know as unknown', () => {
    const statuses = ['Charging', 'booting', 'AVAILABLE', null, 'available', ''];
    // 'booting', null and the empty text make up the three unknown ones. AVAILABLE precedes
    // CHARGING although the input starts with 'Charging'.
    expect(sumStatuses(statuses.map((status) => ({ status })))).toEqual([
      { statusName: 'AVAILABLE', counter: 2 },
      { statusName: 'CHARGING', counter: 1 },
      { statusName: 'UNKNOWN', counter: 3 },
    ]);
  });
});

it.each([
  ['fault', ['Faulted', 'FAULTED']],
  ['busy', ['SuspendedEV', 'Suspendedev', 'BLOCKED', 'Reserved']],
  ['free', ['Online', 'available']],
  ['other', ['Offline', null]],
])('the tone "%s" does not hang on the spelling', (tone, statuses) => {
  expect(new Set(statuses.map(toneOf))).toEqual(new Set([tone]));
});
