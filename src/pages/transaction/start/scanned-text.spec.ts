/*
 * Pins down how scanned or typed text is read: which part counts as an EVSE id, which links are
 * short links and which texts become a web URL.
 */
import { findEvseId, hasShortLink, toWebUrl } from './scanned-text';

// "DE*ZTX*1869" yields nothing: the lettered form needs an E before the last part, and the numeric
// form needs at least five digits or separators, while 1869 has four.
it.each([
  ['DE*ZTX*E1869*1', 'DE*ZTX*E1869*1'],
  ['DEZTXE1869', 'DEZTXE1869'],
  ['https://laden.example/p/DE*ZTX*E1869*1?lang=de', 'DE*ZTX*E1869*1'],
  ['laden.example/p/DE%2aZTX%2aE100%2a1', 'DE%2aZTX%2aE100%2a1'],
  ['https://laden.example/+49*810*000*438', '+49*810*000*438'],
  ['https://laden.example/dAsc2f', undefined],
  ['DE*ZTX*1869', undefined],
  ['', undefined],
])('%s names %s', (text, id) => expect(findEvseId(text)).toBe(id));

it('knows the short links of the stickers', () => {
  const isShort = (text: string) => hasShortLink(text, ['lade.example', 'lade.test']);
  expect(['https://lade.example/dAsc2f', 'https://www.lade.test/a'].every(isShort)).toBe(true);
  expect(
    ['http://lade.example/a', 'https://lade.example/', 'https://lade-example/a', 'https://x.test/a'].some(
      isShort,
    ),
  ).toBe(false);
});

// A scheme counts only at the very start, so "http:" inside a query does not stop the prefix.
it.each([
  ['laden.example/a', 'https://laden.example/a'],
  ['laden.example/?to=http://x.example', 'https://laden.example/?to=http://x.example'],
  ['http://laden.example', 'http://laden.example'],
  ['javascript:alert("http")', undefined],
  ['tel:+498005550101', undefined],
  ['WIFI:S:Gast;T:WPA;;', undefined],
  ['Guten Tag', undefined],
  ['', undefined],
])('%s leads to %s', (text, url) => expect(toWebUrl(text, 'https')).toBe(url));
