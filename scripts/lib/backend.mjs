import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { root } from './install.mjs';
import { freePort, start, untilAnswers } from './processes.mjs';

const bin = (name) => path.join(root, 'node_modules', '.bin', name);

export const expoEnv = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_DOCTOR: '1' };

/** Without the pattern, a file that git has replaced is watched no longer. */
const WATCH = ['watch', '--clear-screen=false', '--include', 'sandbox/**/*.ts'];

/**
 * Starts the identity emulator and the sandbox server, and tells the app's settings for them. With
 * `watch`, the sandbox starts over when its code changes, and with `showErrors` the terminal names them.
 */
export async function startBackend({ wishedPorts = {}, appUrl, watch, showErrors } = {}) {
  const identityPort = await freePort(wishedPorts.identity);
  const hubPort = await freePort();
  const loggingPort = await freePort();
  const sandboxPort = await freePort(wishedPorts.sandbox);

  const folder = path.join(root, '.cache', `identity-${identityPort}`);
  mkdirSync(folder, { recursive: true });
  const config = path.join(folder, 'firebase.json');
  const at = (port) => ({ host: '127.0.0.1', port });
  writeFileSync(
    config,
    JSON.stringify({
      emulators: {
        auth: at(identityPort),
        hub: at(hubPort),
        logging: at(loggingPort),
        ui: { enabled: false },
        singleProjectMode: true,
      },
    }),
  );
  const identity = start(
    'The identity emulator',
    bin('firebase'),
    ['emulators:start', '--only', 'auth', '--project', 'demo-orva', '--config', config],
    { cwd: folder, env: { FIREBASE_CLI_DISABLE_UPDATE_CHECK: 'true', CI: 'true' } },
  );
  const identityHost = `127.0.0.1:${identityPort}`;
  const sandbox = start('The sandbox', bin('tsx'), [...(watch ? WATCH : []), 'sandbox/main.ts'], {
    cwd: root,
    showErrors,
    env: {
      SANDBOX_PORT: String(sandboxPort),
      IDENTITY_EMULATOR_HOST: identityHost,
      ...(appUrl && { APP_URL: appUrl }),
    },
  });
  const sandboxUrl = `http://127.0.0.1:${sandboxPort}`;
  await Promise.all([
    untilAnswers(`http://${identityHost}/`, identity),
    untilAnswers(sandboxUrl, sandbox),
  ]);
  return {
    identityHost,
    sandboxUrl,
    env: {
      ORVA_2_API: sandboxUrl,
      ENVIRONMENT: 'local',
      IDENTITY_EMULATOR_HOST: identityHost,
      SANDBOX_URL: sandboxUrl,
    },
  };
}
