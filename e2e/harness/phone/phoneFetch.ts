import { request } from 'node:http';

import type { Phone } from './Phone';

const failure = (message: string, name = 'TypeError') => Object.assign(new Error(message), { name });

/** The HTTP client of a phone, which keeps the cookies itself. Only our server, at this address, can be reached. */
export function phoneFetch(server: string) {
  const { phone } = globalThis;
  const { closings } = phone;
  const isClosed = () => phone.closings !== closings;

  return (address: string, { method = 'GET', headers, body, signal }: RequestInit = {}) =>
    new Promise<Response>((resolve, reject) => {
      if (isClosed()) return;
      const { pathname, search } = new URL(address);
      // With this request the app finds out on iOS whether there is internet.
      if (phone.isOnline && pathname === '/generate_204')
        return setTimeout(() => isClosed() || resolve(new Response(null, { status: 204 })), 50);
      const fail = () => isClosed() || reject(failure('Network request failed'));
      if (!phone.isOnline || !pathname.startsWith('/server/')) return setTimeout(fail, 20);

      const sent = Buffer.from((body as string | Uint8Array | null | undefined) ?? '');
      const cookie = Array.from(phone.cookies, (pair) => pair.join('=')).join('; ');
      const asked = request(new URL(pathname + search, server), {
        method,
        // The server may just have closed a connection that would be used again.
        agent: false,
        headers: {
          ...(headers as Record<string, string>),
          ...(cookie && { cookie }),
          'content-length': sent.length,
        },
      });
      asked.on('response', (answer) => {
        const pieces: Buffer[] = [];
        answer.on('data', (piece: Buffer) => pieces.push(piece));
        answer.on('error', fail);
        answer.on('end', () => {
          if (isClosed()) return;
          if (!phone.isOnline) return fail();
          for (const line of answer.headers['set-cookie'] ?? []) keepCookie(phone, line);
          const status = answer.statusCode ?? 200;
          const response = new Response([204, 304].includes(status) ? null : Buffer.concat(pieces), {
            status,
          });
          // Phones show the cookie to the app; a browser's answer would leave it out.
          const given = Object.entries(answer.headers).map(([name, value]) => [name, String(value)]);
          resolve(
            Object.defineProperty(response, 'headers', { value: new Headers(Object.fromEntries(given)) }),
          );
        });
      });
      asked.on('error', fail);
      signal?.addEventListener('abort', () => {
        asked.destroy();
        reject(failure('Aborted', 'AbortError'));
      });
      asked.end(sent);
    });
}

function keepCookie({ cookies, passingCookies }: Phone, line: string) {
  const [, name = '', value = ''] = /^([^=]+)=([^;]*)/.exec(line) ?? [];
  if (!value || /max-age=0/i.test(line)) cookies.delete(name);
  else cookies.set(name, value);
  if (/(max-age|expires)=/i.test(line)) passingCookies.delete(name);
  else passingCookies.add(name);
}
