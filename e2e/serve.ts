import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type HttpBindings, serve } from '@hono/node-server';
import { Hono } from 'hono';
import { getMimeType } from 'hono/utils/mime';
import { createSandbox } from '../sandbox/sandbox';

/** The exported browser build and its sandbox at one address: `node --import tsx e2e/serve.ts FOLDER`. */
const root = process.argv[2];
const sandbox = createSandbox();

/** Read once: every journey begins with megabytes of them. */
const files = new Map(
  readdirSync(root, { recursive: true, withFileTypes: true })
    .filter(entry => entry.isFile())
    .map(({ parentPath, name }) => join(parentPath, name))
    .map(path => [path.slice(root.length), { bytes: readFileSync(path), type: getMimeType(path) ?? '' }]),
);

const app = new Hono<{ Bindings: HttpBindings }>()
  .all('/~*', c => sandbox.fetch(c.req.raw, c.env))
  // Partners' pages, to which the bank gives whole addresses.
  .all('/web/*', c => sandbox.fetch(c.req.raw, c.env))
  .get('*', c => {
    // The app's own addresses have no file: the app finds the page itself.
    const { bytes, type } = files.get(decodeURI(c.req.path)) ?? files.get('/index.html')!;
    return c.body(bytes, 200, { 'content-type': type });
  });

serve({ fetch: app.fetch, port: Number(process.env.PORT), hostname: '127.0.0.1' }, ({ port }) =>
  console.log(`http://localhost:${port}`),
);
