/*
 * Checks the link functions against the real page table, not a made-up one, so a changed segment
 * in `pages` can fail here. Reading is tested with links that match and links that must not, and
 * writing by reading the result back.
 */
import { pages } from './pages';
import { findLink, linkTo } from '@core/navigation/links';

describe('links', () => {
  // In the second row the escaped slash must not split the link: the parts are separated first and
  // decoded afterwards, so `DE%2FABC%20E1` is one part. In the third the lone percent sign is no
  // valid escape, on which `decodeURIComponent` would throw, so the text has to be kept as it is.
  it.each([
    ['#/evse/DE*ABC*E1', 'evse-transaction-overview', { evseId: 'DE*ABC*E1' }],
    ['#/evse/DE%2FABC%20E1', 'evse-transaction-overview', { evseId: 'DE/ABC E1' }],
    ['#/evse/100%', 'evse-transaction-overview', { evseId: '100%' }],
    // The same shape as "transaction/:transactionId", which stands before them in the table.
    ['#/transaction/history', 'transaction-history-component', {}],
    ['#/transaction/start', 'adhoc-component', {}],
    ['#/transaction/4711', 'evse-transaction-details', { transactionId: '4711' }],
    ['#/settings', 'client-list', {}],
  ])('finds the page of %s', (fragment, page, parameters) => {
    expect(findLink(fragment, pages)).toEqual({ page, parameters });
  });

  // The number of parts must fit exactly: `#/evse` has one too few for `evse/:evseId`, and
  // `#/evse/1/2` one too many. A fragment without a slash after the hash, like `#main-content`, is
  // an anchor within the page and no link to one.
  it.each(['', '#', '#main-content', '#/', '#/evse', '#/evse/1/2'])('finds nothing for "%s"', (fragment) => {
    expect(findLink(fragment, pages)).toBeUndefined();
  });

  it('writes what it reads', () => {
    // The slash, the space and the percent sign would each change the link if they were written
    // unescaped.
    const parameters = { evseId: 'DE*A/B C%' };
    const link = linkTo(pages['evse-transaction-overview'].segment, parameters);
    expect(findLink(link, pages)?.parameters).toEqual(parameters);
  });

  it('keeps the form of a link whose page does not know every part', () => {
    // The segment has three parameters and only the last is given. A dash fills the place of each
    // absent one, so the number of parts stays right and the link still leads to its page.
    const link = linkTo(pages['location-details-overview'].segment, { locationId: 12 });
    expect(link).toBe('#/location/details/-/-/12');
    expect(findLink(link, pages)?.page).toBe('location-details-overview');
  });
});
