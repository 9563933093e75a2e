import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { homedir } from 'node:os';
import path from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';

import { start, stopOnSignals } from './processes.mjs';

// An old Node, which `ensureInstalled` turns away, has no `import.meta.dirname`.
export const root = path.resolve(fileURLToPath(import.meta.url), '../../..');

export function fail(sentence) {
  process.stderr.write(`${sentence}\n`);
  process.exit(1);
}

const stamp = path.join(root, 'node_modules', '.installed-lock');
const hashLock = () =>
  createHash('sha256')
    .update(readFileSync(path.join(root, 'package-lock.json')))
    .digest('hex');
const isInstalled = () => existsSync(stamp) && readFileSync(stamp, 'utf8') === hashLock();

/** Runs after every install, also one that was started by hand. */
export const noteInstalled = () => writeFileSync(stamp, hashLock());

/** The process that is installing at the moment, if it still runs. */
const turn = path.join(root, '.cache', 'installing');
function isSomebodyInstalling() {
  try {
    process.kill(Number(readFileSync(turn, 'utf8')), 0);
    return true;
  } catch {
    return false;
  }
}

/** Installs the packages of the lock file unless they are there. */
export async function ensureInstalled() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    fail(`Orva needs Node 20.19 or newer; this is ${process.versions.node}.`);
  }
  if (!isInstalled() && isSomebodyInstalling()) {
    process.stdout.write('Waiting for an install that is already running ...\n');
    while (isSomebodyInstalling()) await sleep(500);
  }
  if (isInstalled()) return;

  process.stdout.write('Installing packages (once, about two minutes) ...\n');
  mkdirSync(path.dirname(turn), { recursive: true });
  writeFileSync(turn, String(process.pid));
  // Interrupting this program ends the install too.
  stopOnSignals();
  const args = ['ci', '--no-audit', '--no-fund', '--loglevel=error'];
  const install = start('The install', 'npm', args, { cwd: root });
  const code = await install.ended;
  rmSync(turn, { force: true });
  if (code !== 0) fail(`${install.log.trim()}\nThe packages could not be installed.`);
}

const macBrowsers = ['Google Chrome', 'Chromium'].flatMap((name) =>
  ['', homedir()].map((home) => `${home}/Applications/${name}.app/Contents/MacOS/${name}`),
);

/** The path of a Chromium or Chrome, from CHROMIUM_PATH, PATH or a Mac’s applications. */
export function findChromium() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  return [
    ...folders.flatMap((folder) => names.map((name) => path.join(folder, name))),
    ...macBrowsers,
  ].find(existsSync);
}
