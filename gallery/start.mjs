/*
 * Serves the component gallery to a local browser. A child process bundles the code, and a small
 * server in front of it supplies the HTML page and forwards other requests. The script lives as
 * long as the bundler does, then closes both.
 */
import { createServer, request } from 'node:http';
import path from 'node:path';

import { expoEnv } from '../scripts/lib/backend.mjs';
import { ensureInstalled, root } from '../scripts/lib/install.mjs';
import {
  freePort,
  start,
  stopAll,
  stopOnSignals,
  untilAnswers,
} from '../scripts/lib/processes.mjs';

const BUNDLE = '/gallery/index.bundle?platform=web&dev=true&hot=false&minify=false';

const page = `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width" />
    <title>Gallery</title>
    <style>html, body, #root { height: 100%; margin: 0 } #root { display: flex }</style>
  </head>
  <body><div id="root"></div><script src="${BUNDLE}"></script></body>
</html>`;

await ensureInstalled();
stopOnSignals();
const bundlerPort = await freePort(8190);
const bundler = start(
  'The bundler',
  path.join(root, 'node_modules/.bin/expo'),
  ['start', '--web', '--port', String(bundlerPort)],
  { cwd: root, env: { ...expoEnv, CI: '', BROWSER: 'none' } },
);

// The bundler's own page is the app's, so this server answers with the gallery's and asks the
// bundler for all else.
const server = createServer((asked, response) => {
  if (asked.headers.accept?.includes('text/html')) {
    response.setHeader('content-type', 'text/html; charset=utf-8');
    response.end(page);
    return;
  }
  const options = {
    host: '127.0.0.1',
    port: bundlerPort,
    path: asked.url,
    method: asked.method,
    headers: { accept: asked.headers.accept ?? '*/*' },
  };
  request(options, (answer) => {
    response.writeHead(answer.statusCode ?? 502, answer.headers);
    answer.pipe(response);
  })
    .on('error', () => response.writeHead(502).end())
    .end();
});

try {
  // Waits before listening, so that an early visitor does not meet a 502.
  await untilAnswers(`http://127.0.0.1:${bundlerPort}/status`, bundler);
  const port = await freePort(8180);
  server.listen(port, '127.0.0.1');
  process.stdout.write(`The gallery stands at http://127.0.0.1:${port}/_sitemap\n`);
  // Holds the script here; otherwise the server would close at once.
  await bundler.ended;
} catch (error) {
  process.stderr.write(`${error.message}\n`);
  process.exitCode = 1;
}
server.close();
await stopAll();
