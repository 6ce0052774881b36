/*
 * Puts requests and responses straight to the two checks, without a worker: one judges the URL and
 * login before the fetch, the other the body after it.
 */
import { isWorthKeeping, mayKeep } from './kept-responses';

describe('what the service worker keeps', () => {
  it.each([
    ['getMyContract', 'Token abc', true],
    ['getMyContract', 'Basic abc', false],
    ['getEmobilityLocationsDataDetails', '', false],
    ['getEmobilityTransactions', 'Token abc', false],
    ['getPaymentMethods', 'Token abc', false],
  ])('%s requested with "%s": %s', (operation, Authorization, isKept) => {
    // Only the last part of the path is matched, so `?limit=1` must not count; "/rest:" marks the
    // API.
    const url = `https://api.example/rest:contract/key/${operation}?limit=1`;
    expect(mayKeep({ url, headers: new Headers({ Authorization }) })).toBe(isKept);
  });

  it.each([
    [Response.json({ success: true, data: { city: 'Köln' } }), true],
    [Response.json({ success: true, data: { iban: 'DE02120300000000202051' } }), false],
    [Response.json({ success: false }), false],
    [new Response('%PDF', { headers: { 'Content-Type': 'application/pdf' } }), false],
  ])('judges a response by its body (%#)', async (response, isKept) => {
    expect(await isWorthKeeping(response)).toBe(isKept);
  });
});
