/*
 * Builds the Android app and runs it through Expo, once a device is connected and the packages are
 * installed. Unless ORVA_2_API is set, it also starts a local backend, and the settings that
 * backend returns reach both Expo commands through their environment. A failure in either step is
 * printed and sets the exit code, and the started processes are stopped in both cases.
 */
import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import path from 'node:path';

import { startBackend } from './lib/backend.mjs';
import { ensureInstalled, fail, root } from './lib/install.mjs';
import { stopAll, stopOnSignals } from './lib/processes.mjs';

const sdk = process.env.ANDROID_HOME ?? process.env.ANDROID_SDK_ROOT;
const adb = (...args) =>
  spawnSync(sdk ? path.join(sdk, 'platform-tools/adb') : 'adb', args, { encoding: 'utf8' });

function listDevices() {
  const { error, stdout } = adb('devices');
  if (error) fail('The Android SDK was not found: install it and set ANDROID_HOME.');
  // Matches only lines whose state is exactly `device`, so the heading and phones listed as
  // `offline` or `unauthorized` are left out.
  const devices = [...stdout.matchAll(/^(\S+)\tdevice\r?$/gm)].map(([, serial]) => serial);
  if (!devices.length) fail('No Android device was found: connect a phone or start an emulator.');
  return devices;
}

/** Starts the sandbox and the sign-in emulator, and lets the devices reach them on localhost. */
async function startLocalBackend(devices) {
  const backend = await startBackend({
    wishedPorts: { identity: 9099, sandbox: 4010 },
    showErrors: true,
  });
  for (const host of [backend.identityHost, backend.sandboxUrl]) {
    const port = `tcp:${host.split(':').at(-1)}`;
    devices.forEach((serial) => adb('-s', serial, 'reverse', port, port));
  }
  process.stdout.write(`Codes and people: ${backend.sandboxUrl}\n`);
  return backend.env;
}

async function expo(args, env) {
  const options = { cwd: root, env: { ...process.env, ...env }, stdio: 'inherit' };
  // `once` rejects when the process emits an error, so an Expo command that cannot be started ends
  // in the catch below too.
  const [code] = await once(
    spawn(path.join(root, 'node_modules/.bin/expo'), args, options),
    'exit',
  );
  if (code) throw new Error(`expo ${args[0]} failed.`);
}

const devices = listDevices();
await ensureInstalled();
stopOnSignals();
try {
  const env = process.env.ORVA_2_API ? {} : await startLocalBackend(devices);
  // Every time: keys are written into the native project, and a stale one would hold only some.
  await expo(['prebuild', '-p', 'android', '--no-install'], env);
  await expo(['run:android', ...process.argv.slice(2)], env);
} catch (error) {
  process.stderr.write(`${error.message}\n`);
  process.exitCode = 1;
}
await stopAll();
