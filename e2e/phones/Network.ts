/*
 * Passes the app's requests on to the development server and reports each outcome as events that
 * carry the request's `id`. Cookies from earlier answers are added on the way out, and new ones
 * are kept on the way back. Bodies asked for as blobs stay here, and the app gets a handle that
 * `readText` turns into text.
 */
import http from 'node:http';

export type Sent = {
  method: string;
  url: string;
  headers: Record<string, string>;
  data?: { string?: string; base64?: string } | null;
  responseType: string;
  withCredentials: boolean;
};

type Blob = { blobId: string };

/** The system's HTTP client: cookies of its own, and answers that reach the app as events. */
export class Network {
  private readonly cookies = new Map<string, string>();
  private readonly blobs = new Map<string, Buffer>();

  constructor(
    private readonly server: string,
    private readonly emit: (event: string, data: unknown[]) => void,
  ) {}

  clearCookies(): void {
    this.cookies.clear();
  }

  readText({ blobId }: Blob): string {
    return (this.blobs.get(blobId) ?? Buffer.alloc(0)).toString();
  }

  send(id: number, { method, url, headers, data, responseType, withCredentials }: Sent): void {
    const { pathname, search } = new URL(url);
    // Only the question about the network goes elsewhere.
    if (!pathname.startsWith('/server/')) return void setTimeout(() => this.answer(id, 204, {}, url, ''), 50);
    const cookie = [...this.cookies].map((pair) => pair.join('=')).join('; ');
    // The host in `url` is dropped: only path and query go on to `server`.
    const request = http.request(
      this.server + pathname + search,
      { method, headers: withCredentials && cookie ? { ...headers, cookie } : headers },
      (response) => {
        const parts: Buffer[] = [];
        response.on('data', (part: Buffer) => parts.push(part));
        response.on('end', () => {
          if (withCredentials) this.keep(response.headers['set-cookie'] ?? []);
          // Both systems join several headers of one name.
          const names = Object.entries(response.headers).map(([name, value]) => [name, String(value)]);
          const body = this.inType(Buffer.concat(parts), responseType);
          this.answer(id, response.statusCode ?? 0, Object.fromEntries(names), url, body);
        });
      },
    );
    // A failed request has this one event, with a message where a finished one has null.
    request.on('error', ({ message }) => this.emit('didCompleteNetworkResponse', [id, message]));
    request.end(data?.base64 ? Buffer.from(data.base64, 'base64') : data?.string);
  }

  private answer(id: number, status: number, headers: object, url: string, body: unknown): void {
    // Status and headers come first, then the body, and completion last.
    this.emit('didReceiveNetworkResponse', [id, status, headers, url]);
    this.emit('didReceiveNetworkData', [id, body]);
    this.emit('didCompleteNetworkResponse', [id, null]);
  }

  private keep(headers: string[]): void {
    for (const header of headers) {
      // From `sid=abc; Path=/` this takes `sid` and `abc` and leaves out the attributes. An empty
      // value removes the cookie.
      const [, name = '', value = ''] = /^([^=]+)=([^;]*)/.exec(header) ?? [];
      if (value) this.cookies.set(name, value);
      else this.cookies.delete(name);
    }
  }

  private inType(body: Buffer, type: string): unknown {
    if (type === 'base64') return body.toString('base64');
    // An empty body is given as text even if a blob was asked for.
    if (type !== 'blob' || body.length === 0) return body.toString();
    // Blobs are never removed, so the growing size gives each a new name, starting with `blob 0`.
    const blobId = `blob ${this.blobs.size}`;
    this.blobs.set(blobId, body);
    return { blobId, offset: 0, size: body.length };
  }
}
