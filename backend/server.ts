import { serve } from '@hono/node-server';
import { createBackend } from './index';

const port = Number(process.argv[2] ?? process.env.PORT ?? 4010);

serve({ fetch: createBackend().app.fetch, port }, () => {
  console.log(`The stand-in backend answers at http://localhost:${port}`);
});
