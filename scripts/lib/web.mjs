/*
 * A small local HTTP server for an exported web build. Paths that match no file get `index.html`
 * with status 200, so the app's own router can handle them.
 */
import { createReadStream, existsSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import path from 'node:path';

const types = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.gif': 'image/gif',
  '.ttf': 'font/ttf',
};

/** Serves an exported web app: a file where there is one, else the app's page. */
export async function serveWeb(folder, port) {
  const server = createServer((request, response) => {
    // `request.url` holds only path and query, so URL needs some base; the host in it is not used.
    const name = decodeURIComponent(new URL(request.url, 'http://local').pathname);
    const wished = path.join(folder, path.normalize(name));
    const isFile = existsSync(wished) && statSync(wished).isFile();
    const file = isFile ? wished : path.join(folder, 'index.html');
    response.setHeader('content-type', types[path.extname(file)] ?? 'application/octet-stream');
    createReadStream(file).pipe(response);
  });
  // With port 0 the system picks a free port, which `address()` can tell only once the server
  // listens.
  await new Promise((resolve) => server.listen(port, '127.0.0.1', resolve));
  return { url: `http://127.0.0.1:${server.address().port}`, close: () => server.close() };
}
