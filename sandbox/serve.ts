import { serve } from '@hono/node-server';
import { createSandbox } from './sandbox';

const port = Number(process.env.PORT ?? 4010);
serve({ fetch: createSandbox(console.warn).fetch, port }, () => console.log(`Sandbox on http://localhost:${port}`));
