/*
 * Builds tag records from bytes, as the plugin delivers them, and compares the text that comes
 * out.
 */
import { toText } from './nfc-reader';

// The list of beginnings ends at 4, so a link with 6 gets none.
it.each([
  ['U', 4, 'lade.example/dAsc2f', 'https://lade.example/dAsc2f'],
  ['U', 1, 'lade.example', 'http://www.lade.example'],
  ['U', 0, 'https://lade.example', 'https://lade.example'],
  ['U', 6, 'service@lade.example', 'service@lade.example'],
  // Not "https://www.": here the byte counts the letters of "de".
  ['T', 2, 'deDE*ZTX*E1869', 'deDE*ZTX*E1869'],
])('reads of a tag what its record (%s) means by %i and "%s"', (type, first, rest, text) => {
  const [typeBytes, bytes] = [type, rest].map((part) => [...new TextEncoder().encode(part)]);
  expect(toText({ type: typeBytes, payload: [first, ...bytes] })).toBe(text);
});
