/*
 * Runs the sandbox as an HTTP server on the loopback address, with the auth emulator as its
 * identity service. The port, the emulator's host and the app's origin come from the environment.
 */
import { serve } from '@hono/node-server';

import { createSandbox } from './createSandbox';
import { emulatorIdentity } from './identity';

const port = Number(process.env.SANDBOX_PORT ?? 4010);
const emulatorHost = process.env.IDENTITY_EMULATOR_HOST ?? '127.0.0.1:9099';

const { app, state } = createSandbox({ identity: emulatorIdentity(emulatorHost) });
// Known from the start, so that the page's links work before the app has sent a request.
state.appOrigin = process.env.APP_URL;
const server = serve({ fetch: app.fetch, port, hostname: '127.0.0.1' }, (address) => {
  process.stdout.write(`Sandbox: http://127.0.0.1:${address.port}\n`);
});

// A taken port is reported through this event, not thrown by `serve`, so a try/catch there would
// miss it.
server.on('error', (error: NodeJS.ErrnoException) => {
  const reason = error.code === 'EADDRINUSE' ? `port ${port} is taken` : error.message;
  process.stderr.write(`The sandbox cannot start: ${reason}.\n`);
  process.exit(1);
});

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.on(signal, () => process.exit(0));
}
