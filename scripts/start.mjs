/*
 * Runs the whole app for development: installs packages if needed, starts the backend and the Expo
 * web server, prints the addresses and opens a browser window where it can. The app's port is
 * chosen first because the backend is given its URL, and the app in turn gets the backend's
 * settings. The script then waits until Expo ends and stops everything else.
 */
import path from 'node:path';
import { stripVTControlCharacters } from 'node:util';

import { expoEnv, startBackend } from './lib/backend.mjs';
import { ensureInstalled, findChromium, root } from './lib/install.mjs';
import {
  freePort,
  hasBeenStopped,
  start,
  stopAll,
  stopOnSignals,
  untilAnswers,
} from './lib/processes.mjs';

/**
 * The app logs each of its steps to the terminal. Only errors get through, with the lines after them.
 * A 4xx is no error here: the backend answers so for a new renter, who has no account yet.
 */
function showErrors() {
  // Both variables outlive a single call, since output arrives in pieces that may end in the
  // middle of a line or an entry.
  let isError = false;
  let rest = '';
  return (text) => {
    const lines = (rest + text).split('\n');
    // The last piece has no line break yet, so it waits for the next text: `Web ERR` and `OR ...`
    // are judged as one line.
    rest = lines.pop();
    for (const line of lines) {
      const plain = stripVTControlCharacters(line);
      const entry = /^Web (Bundl\w+( failed)?|\s*[A-Z]+ )/.exec(plain);
      if (entry) {
        // Only a line that opens a new entry changes the state; others, such as a stack trace,
        // follow the entry above them.
        isError =
          /ERROR|failed/.test(entry[0]) && !/\[Orva API\] .* failed with 4\d\d:/.test(plain);
      }
      if (isError) process.stderr.write(`${line}\n`);
    }
  };
}

const print = (line = '') => process.stdout.write(`${line}\n`);

await ensureInstalled();
stopOnSignals();
try {
  const port = await freePort(8081);
  const url = `http://127.0.0.1:${port}`;
  print('Starting the backend ...');
  const backend = await startBackend({
    wishedPorts: { identity: 9099, sandbox: 4010 },
    appUrl: url,
    watch: true,
    showErrors: true,
  });
  print('Building the app (about a minute the first time) ...');
  const app = start(
    'The app',
    path.join(root, 'node_modules/.bin/expo'),
    ['start', '--web', '--port', String(port)],
    {
      cwd: root,
      env: { ...expoEnv, ...backend.env, CI: '', BROWSER: 'none' },
      onOutput: showErrors(),
    },
  );
  await untilAnswers(url, app);
  // Requesting the page's script makes Expo build the bundle now, so the address is printed when
  // the app can load at once. The src comes from HTML, where `&` is written as `&amp;`.
  const page = await (await fetch(url)).text();
  const bundle = page.match(/<script src="([^"]+)"/)?.[1];
  if (bundle) await (await fetch(new URL(bundle.replaceAll('&amp;', '&'), url))).arrayBuffer();

  print(`
Orva runs at        ${url}
Codes and people    ${backend.sandboxUrl}

Sign in with any US number, for example (212) 555-0100; the code shows on the page with codes and people.
End with Ctrl+C.`);

  const chromium = findChromium();
  // On Linux a window needs an X11 or Wayland display; other systems are taken to have a screen.
  const hasScreen =
    process.env.DISPLAY || process.env.WAYLAND_DISPLAY || process.platform !== 'linux';
  if (chromium && hasScreen) {
    start('The browser', chromium, [
      `--app=${url}`,
      '--window-size=390,844',
      `--user-data-dir=${path.join(root, '.cache/browser')}`,
      '--no-first-run',
    ]);
  }
  await app.ended;
  // After Ctrl+C the end is expected; otherwise the kept log shows why Expo ended.
  if (!hasBeenStopped()) print(app.log.trim());
} catch (error) {
  process.stderr.write(`${error.message}\n`);
  // Setting the code instead of exiting lets `stopAll` below still run.
  process.exitCode = 1;
}
await stopAll();
