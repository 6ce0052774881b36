import { createServer, type Server } from 'node:http';
import { getRequestListener } from '@hono/node-server';
import { Hono } from 'hono';
import { compress } from 'hono/compress';
import { cors } from 'hono/cors';
import type { ConnectorStatus } from '../src/models/connector-enums.ts';
import './bank.ts';
import { bonusRoutes } from './bonus.ts';
import './contract.ts';
import './documents.ts';
import './employees.ts';
import './invoices.ts';
import './keys.ts';
import { stations } from './locations.ts';
import { mails } from './mails.ts';
import { mapRoutes } from './map/routes.ts';
import { business } from './partner/business.ts';
import './partner/dashboard.ts';
import './partner/products.ts';
import './partner/devices.ts';
import './partner/sites.ts';
import './partner/tree.ts';
import './registration.ts';
import { issueCoupon } from './promotion.ts';
import { paymentRoutes } from './payment.ts';
import { respond } from './rest.ts';
import './session.ts';
import { examples } from './stations.ts';
import './transactions.ts';
import { World } from './world.ts';

/** What a crash-report service has received, the newest last. */
const crashReports = (): string[] => [];

const worlds = new Map<string, World>();

/** The test's world that the first part of the URL names; `/rest:…` alone is the world of `npm start`. */
function worldOf(name = ''): World {
  if (!worlds.has(name)) worlds.set(name, new World({ isTest: !!name }));
  return worlds.get(name)!;
}

const app = new Hono();
app.use(cors(), compress());

for (const prefix of ['', '/:world{w-[^/]+}']) {
  app.all(`${prefix}/:context{rest:\\w+}/:key/:operation{\\w*}`, async (request) => {
    const world = worldOf(request.req.param('world'));
    if (world.switches.get(request.req.param('operation'))?.offline) {
      world.takeSwitch(request.req.param('operation'));
      (request.env as { incoming: { destroy(): void } }).incoming.destroy();
    }
    return respond(request, world);
  });

  // How a tester or a test makes an operation slow, fail or talk nonsense.
  app.put(`${prefix}/switches/:operation`, async (request) => {
    worldOf(request.req.param('world')).switches.set(
      request.req.param('operation'),
      await request.req.json(),
    );
    return request.body(null, 204);
  });
  app.delete(`${prefix}/switches/:operation`, (request) => {
    worldOf(request.req.param('world')).switches.delete(request.req.param('operation'));
    return request.body(null, 204);
  });
  app.get(`${prefix}/calls`, (request) => request.json(worldOf(request.req.param('world')).calls));

  // Lets minutes pass, so that sessions begin, grow and end at once: `{"minutes":5}`.
  app.post(`${prefix}/clock`, async (request) => {
    worldOf(request.req.param('world')).pass((await request.req.json<{ minutes: number }>()).minutes);
    return request.body(null, 204);
  });

  // Somebody charges there, or it breaks: `{"status":"FAULTED"}`. Without a status it is free.
  app.put(`${prefix}/evses/:id`, async (request) => {
    const { status } = await request.req.json<{ status?: ConnectorStatus }>();
    const { occupy, free } = worldOf(request.req.param('world')).use(stations);
    if (status) occupy(request.req.param('id'), status);
    else free(request.req.param('id'));
    return request.body(null, 204);
  });

  // Thousands of stations around Leipzig from now on.
  app.post(`${prefix}/crowd`, (request) => {
    worldOf(request.req.param('world')).use(stations).crowd();
    return request.body(null, 204);
  });

  // What the server would have sent by mail, the newest last.
  app.get(`${prefix}/mails`, (request) => request.json(worldOf(request.req.param('world')).use(mails)));

  // Stands in for the crash-report service.
  app.post(`${prefix}/api/:project/envelope/`, async (request) => {
    worldOf(request.req.param('world'))
      .use(crashReports)
      .push(await request.req.text());
    return request.json({});
  });
  app.get(`${prefix}/crash-reports`, (request) =>
    request.json(worldOf(request.req.param('world')).use(crashReports)),
  );

  app.get(`${prefix}/promotion/`, (request) => issueCoupon(request, worldOf(request.req.param('world'))));

  app.route(prefix, mapRoutes(worldOf));
  app.route(prefix, paymentRoutes(worldOf));
  app.route(prefix, bonusRoutes(worldOf));

  app.get(`${prefix}/json/:edition/:file`, (request) => {
    const files: Readonly<Record<string, unknown>> = {
      'tariffs-information.json': [{ name: 'Fernlader', description: '0,10 € je kWh Aufschlag' }],
      'roaming-partner.json': [{ name: 'Fernlader' }, { name: 'Stromnomaden' }],
      'key-value.json': {
        accessKeyImportManualUrl: new URL('/p/karten', request.req.url).href,
        tariffChangeInformation: 'Ein neuer Tarif gilt ab dem nächsten Werktag.',
      },
    };
    const data = files[request.req.param('file')];
    return data ? request.json({ data }) : request.notFound();
  });
}

// Links as they stand on stickers: "/s/frei" and those that partners have registered lead on to a page whose URL
// names a charging point, others do not.
app.get('/s/:code', (request) => {
  const code = request.req.param('code');
  const evseId = code === 'frei' ? examples.free : worldOf().use(business).findSticker(code)?.id;
  return request.redirect(`/p/${evseId ?? 'willkommen'}`);
});
app.get('/p/:name', (request) => request.text('Hier beginnt das Laden.'));

/** Starts the demo back end; it holds its state in memory. Its mails are for nobody else in the network. */
export function startDemo(port: number): Promise<Server> {
  const server = createServer(getRequestListener(app.fetch));
  return new Promise((resolve, reject) =>
    server.once('error', reject).listen(port, 'localhost', () => resolve(server)),
  );
}
