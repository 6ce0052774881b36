/*
 * Checks the order in which `findActiveClient` looks: a single entry, the widget's parameter, the
 * host's first label, then the stored id. Since 'two' is stored before each test, any other result
 * must come from the URL or the list.
 */
import { activeClientKey, findActiveClient } from './active-client';

describe('findActiveClient', () => {
  const members = [{ id: 'one' }, { id: 'two' }, { id: 'three' }];
  const at = (url: string) => new URL(url);

  beforeEach(() => localStorage.setItem(activeClientKey, 'two'));
  afterEach(() => localStorage.clear());

  it.each([
    ['the one chosen last', 'https://app.example/', 'two'],
    ['that of the host', 'https://three.utility.example/', 'three'],
    ['the chosen one where the host names none', 'https://www.utility.example/', 'two'],
    ['that of a widget', 'https://three.utility.example/?widget=map&mandant=one', 'one'],
    ['no other because of a link without a widget', 'https://app.example/?mandant=one', 'two'],
  ])('takes %s', (_, url, expected) => {
    expect(findActiveClient(members, at(url))?.id).toBe(expected);
  });

  // With one entry the stored 'two' doesn't matter. With three, a stored id that matches none
  // gives undefined, not the first entry.
  it('takes the only one, whatever is stored, and none that has gone', () => {
    expect(findActiveClient([members[0]])).toBe(members[0]);
    localStorage.setItem(activeClientKey, 'gone');
    expect(findActiveClient(members)).toBeUndefined();
  });
});
