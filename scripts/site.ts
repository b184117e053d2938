/*
 * Puts a folder of built files and an optional request handler behind one HTTP server. A request
 * goes to the handler first; when that resolves to false, the address is mapped to a file, with
 * index.html standing in where no such file exists. The site is handed back once the port is
 * listening, and whoever opened it has to close it.
 */
import fs from 'node:fs';
import { createServer, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';

import type { Rabbitry } from '../server/handler';

const types: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
};

/** The file that an address stands for. */
export function fileFor(folder: string, pathname: string): string {
  // Decoding turns `/a%20b.png` into `a b.png`. A malformed escape throws here, and the catch in
  // openSite then drops the connection.
  const wanted = path.join(folder, path.normalize(decodeURIComponent(pathname)));
  const isThere = wanted.startsWith(folder) && fs.statSync(wanted, { throwIfNoEntry: false })?.isFile();
  // Any other address belongs to a screen of the app.
  return isThere ? wanted : path.join(folder, 'index.html');
}

function sendFile(folder: string, address: string, response: ServerResponse) {
  const file = fileFor(folder, new URL(address, 'http://site').pathname);
  response.setHeader('content-type', types[path.extname(file)] ?? 'application/octet-stream');
  response.setHeader('x-content-type-options', 'nosniff');
  response.setHeader('content-security-policy', "frame-ancestors 'none'");
  // Files below `_expo` or `assets` may be kept for a year (31536000 seconds); browsers have to
  // ask again for the others, so index.html can lead them to a new build.
  response.setHeader(
    'cache-control',
    /\/(_expo|assets)\//.test(file) ? 'max-age=31536000, immutable' : 'no-cache',
  );
  fs.createReadStream(file).pipe(response);
}

export type Site = { address: string; close: () => Promise<void> };

/** Serves an exported app, and the development server with it, from one address. */
export async function openSite(
  folder: string,
  rabbitry: Pick<Rabbitry, 'handle'> | null,
  { port = 0, host = '127.0.0.1' } = {},
): Promise<Site> {
  const server = createServer((request, response) => {
    const answered = rabbitry ? rabbitry.handle(request, response) : Promise.resolve(false);
    answered
      .then((isAnswered) => isAnswered || sendFile(folder, request.url ?? '/', response))
      .catch((error: unknown) => {
        console.error(error);
        response.destroy();
      });
  });
  // With port 0 the system picks a free one, so the address can be put together only after
  // listening. A port that is taken rejects instead.
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, host, resolve));
  return {
    address: `http://${host}:${(server.address() as AddressInfo).port}`,
    close: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        // Closing alone would wait for clients that are still connected; cutting them off lets the
        // promise resolve.
        server.closeAllConnections();
      }),
  };
}
