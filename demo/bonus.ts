/*
 * Links a demo account to a bonus programme and tells its kilometres. A signed-in user first gets
 * a link with a fresh code, which stands for their e-mail address; the programme's page needs no
 * sign-in, as it finds the address by that code. Sending the page's form makes the link, and from
 * then on the status operation reports a balance.
 */
import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { html } from 'hono/html';
import { farewell, hostedPage } from './hosted-page.ts';
import { operation, refuse } from './rest.ts';
import type { World } from './world.ts';

/** The kilometres of the linked accounts. */
const kilometres = () => new Map([['unterwegs@demo.example', 1240]]);

/** Whose account a link to the programme's page connects. */
const invitations = () => new Map<string, string>();

operation('getEmobilityContractAndChargeStatus', ({ world, user }) => {
  // Compared with undefined, so that a linked account with 0 km still counts as linked.
  const kmAvailable = world.use(kilometres).get(user.email);
  return kmAvailable === undefined
    ? refuse('Das Konto ist nicht verknüpft.', 'and_charge_not_linked')
    : { success: true, data: { kmAvailable } };
});

operation('connectEmobilityChargeAndUser', ({ world, user, root }) => {
  const code = randomUUID();
  world.use(invitations).set(code, user.email);
  // The link ends in an open `callback=`. A value has to be appended, since the page answers 404
  // while it is empty.
  return { success: true, data: { url: encodeURIComponent(`${root}/bonus/connect?code=${code}&callback=`) } };
});

const site = 'Demo-Bonusprogramm';

/** The programme's page. It doesn't follow the callback, which in the demo leads nowhere. */
export const bonusRoutes = (worldOf: (name?: string) => World) =>
  new Hono().on(['GET', 'POST'], '/bonus/connect', (request) => {
    const world = worldOf(request.req.param('world'));
    const email = world.use(invitations).get(request.req.query('code') ?? '');
    if (!email || !request.req.query('callback'))
      return request.html(hostedPage(site, 'Dieser Link ist ungültig', ''), 404);
    if (request.req.method === 'GET') {
      const form = html`<p>Zur Begrüßung schenken wir ${email} 120 km.</p>
        <form method="post"><button>Konto verknüpfen</button></form>`;
      return request.html(hostedPage(site, 'Mit Kilometern laden', form));
    }
    // An existing balance stays: 1240 km remain 1240, and sending the form twice doesn't add
    // another 120.
    world.use(kilometres).set(email, world.use(kilometres).get(email) ?? 120);
    return request.html(farewell(site, 'Die Konten sind verknüpft'));
  });
