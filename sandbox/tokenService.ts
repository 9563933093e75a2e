import { serve } from '@hono/node-server';
import { Hono } from 'hono';
import { cors } from 'hono/cors';

import { customToken, emulatorIdentity } from './identity';

// Stands in for the support tool that the developer menu's impersonation screen asks. Its port is
// fixed, so it starts on demand, beside `npm start`: `npm run token-service`.

const PORT = 8080;
const identity = emulatorIdentity(process.env.IDENTITY_EMULATOR_HOST ?? '127.0.0.1:9099');

const app = new Hono().use(cors()).get('/token/:id', async (context) => {
  const id = context.req.param('id');
  // Ids differ from run to run, so a ten-digit phone number names a customer too.
  const userId = /^\d{10}$/.test(id) ? await identity.userIdFor(`+1${id}`) : id;
  const token = customToken(userId, { impersonator: 'support@orva.example' });
  return context.json({ token, message: 'Token issued.' });
});

serve({ fetch: app.fetch, port: PORT, hostname: '127.0.0.1' }, () => {
  process.stdout.write(`Token service: http://127.0.0.1:${PORT}\n`);
});
