import { serve } from '@hono/node-server';
import { createSandbox } from './sandbox';

const port = Number(process.env.PORT ?? 4010);
// Nobody else in the same network can reach it.
serve({ fetch: createSandbox(console.warn).fetch, port, hostname: '127.0.0.1' }, () =>
  console.log(`Sandbox on http://localhost:${port}`),
);
