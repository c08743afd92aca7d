import { type HttpBindings, serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { createSandbox } from '../sandbox/sandbox';

/** The exported browser build and its sandbox at one address: `node --import tsx e2e/serve.ts FOLDER`. */
const root = process.argv[2];
const sandbox = createSandbox();

const app = new Hono<{ Bindings: HttpBindings }>()
  .all('/~*', c => sandbox.fetch(c.req.raw, c.env))
  // Partners' pages, to which the bank gives whole addresses.
  .all('/web/*', c => sandbox.fetch(c.req.raw, c.env))
  .get('*', serveStatic({ root }))
  // The app's own addresses have no file: the app finds the page itself.
  .get('*', serveStatic({ root, path: 'index.html' }));

serve({ fetch: app.fetch, port: Number(process.env.PORT), hostname: '127.0.0.1' }, ({ port }) =>
  console.log(`http://localhost:${port}`),
);
