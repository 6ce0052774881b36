/** Serves a built app and, on the port after it, the demo back end: `npx node demo/serve.ts dist/all 4300`. */
import { createServer } from 'node:http';
import { getRequestListener } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { compress } from 'hono/compress';
import { startDemo } from './server.ts';

const [root, port] = process.argv.slice(2);
const app = new Hono().use(compress(), serveStatic({ root }));

await startDemo(Number(port) + 1);
createServer(getRequestListener(app.fetch)).listen(Number(port), 'localhost');
