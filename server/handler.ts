import type { IncomingMessage, ServerResponse } from 'node:http';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

import { demoAccount, fillWorld } from './demo/fillWorld';
import { Faults, playFault, readFault, type Fault } from './http/Faults';
import { isAskedByApp } from './http/isAskedByApp';
import { readBody } from './http/readBody';
import { notFound, Reply } from './http/Reply';
import { RequestLog, type LoggedRequest } from './http/RequestLog';
import { router, type Call } from './http/router';
import { Format } from './records/Format';
import { activeFarm, World } from './records/World';
import { openRoutes, routes } from './resources/routes';
import { sessionCookie } from './resources/signIn';

export type RabbitryOptions = {
  /** How many breeders the demo rabbitry has; 60 when left out. */
  breeders?: number;
  /** The moment that counts as now; the computer's clock when left out. */
  now?: () => Date;
  /** The records of another rabbitry, to go on with; fresh demo records when left out. */
  world?: World;
  /** Where notices go; the console when left out. */
  log?: (line: string) => void;
};

export type Rabbitry = {
  /** Answers the requests under "/server/"; false for every other address, which it leaves untouched. */
  handle: (request: IncomingMessage, response: ServerResponse) => Promise<boolean>;
  /** What a newcomer signs in with. */
  demoAccount: { email: string; password: string };
  /** Makes the next matching requests fail; also POST /server/__faults. The returned function ends it earlier. */
  fail: (fault: Fault) => () => void;
  /** Ends all faults; also DELETE /server/__faults. */
  mend: () => void;
  /** What was asked so far; also GET /server/__requests, and DELETE to clear. */
  requests: readonly LoggedRequest[];
  /** Starts over: fresh demo records, no sessions, no faults, an empty log; also POST /server/__reset. */
  reset: () => void;
  /** All that it knows now. */
  world: () => World;
};

const mount = '/server/';
const findOpen = router(openRoutes);
const find = router(routes);

/** The server that the app talks to while it is developed and tested, kept in memory. */
export function createRabbitry(options: RabbitryOptions = {}): Rabbitry {
  const { log = (line) => console.warn(line) } = options;
  const faults = new Faults();
  const requests = new RequestLog();
  let world: World;
  const reset = () => {
    world = new World(options.now);
    fillWorld(world, options.breeders);
    faults.clear();
    requests.clear();
  };
  if (options.world) world = options.world;
  else reset();

  async function handle(request: IncomingMessage, response: ServerResponse): Promise<boolean> {
    const [pathname = '', search] = (request.url ?? '').split(/\?(.*)/s);
    if (!pathname.startsWith(mount)) return false;
    // A HEAD request is answered like a GET; Node leaves the body out.
    const method = request.method === 'HEAD' ? 'GET' : (request.method ?? 'GET');
    const path = pathname.slice(mount.length);
    const query = new URLSearchParams(search);
    const { body, files } = await readBody(request);

    const control = controls[`${method} ${path}`];
    if (control) {
      await send(request, response, new Reply(200, control(body) ?? { success: true }));
      return true;
    }

    const entry = requests.add(method, path, query, body);
    if (path.startsWith('admin/') && !isAskedByApp(request.headers)) {
      entry.status = 403;
      await send(request, response, new Reply(403, { message: 'Forbidden' }));
      return true;
    }
    const fault = faults.take(`${method} ${path}?${[...query].map((pair) => pair.join('=')).join('&')}`);
    if (fault && (await playFault(fault, response))) return true;

    const root = `${protocol(request)}://${request.headers.host ?? 'localhost'}${mount}`;
    const session = new RegExp(`${sessionCookie}=([^;]+)`).exec(request.headers.cookie ?? '')?.[1] ?? null;
    const reply = await answer(method, path, {
      world,
      params: {},
      query,
      body,
      files,
      root,
      session,
    });
    entry.status = reply.status;
    if (fault?.loseAnswer) response.destroy();
    else await send(request, response, reply);
    return true;
  }

  async function answer(method: string, path: string, call: Call): Promise<Reply> {
    try {
      const open = findOpen(method, path);
      if (open) return asReply(await open.answer({ ...call, params: open.params }));

      const account = call.session ? world.sessions.get(call.session) : undefined;
      if (!account || !world.accounts.includes(account))
        return new Reply(401, { message: 'Unauthenticated.' });
      const found = find(method, path);
      // With a word in place of the id, the path is a request that the server doesn't know, and no missing record.
      if (!found || /^[a-z]+$/i.test(found.params.id ?? '')) {
        log(`\n*** The development server has no answer for ${method} ${path} ***\n`);
        return notFound();
      }
      const format = new Format(account.user, world.today(), call.root);
      const { barn } = activeFarm(account);
      return asReply(await found.answer({ ...call, params: found.params, account, barn, format }));
    } catch (error) {
      log(`\n*** The development server failed on ${method} ${path}: ${(error as Error).stack} ***\n`);
      return new Reply(500, { message: 'Server Error' });
    }
  }

  const controls: Record<string, (body: Call['body']) => unknown> = {
    'POST __faults': (body) => void faults.add(readFault(body)),
    'DELETE __faults': () => faults.clear(),
    'GET __requests': () => requests.requests,
    'DELETE __requests': () => requests.clear(),
    'POST __reset': reset,
  };

  return {
    handle,
    demoAccount,
    fail: faults.add,
    mend: faults.clear,
    requests: requests.requests,
    reset,
    world: () => world,
  };
}

/** A handler that finds nothing gives undefined. */
const asReply = (result: unknown) =>
  result instanceof Reply ? result : result === undefined ? notFound() : new Reply(200, result);

const protocol = (request: IncomingMessage) =>
  request.headers['x-forwarded-proto'] ?? ('encrypted' in request.socket ? 'https' : 'http');

const compress = promisify(gzip);
/** Shorter answers would gain nothing. */
const shortest = 10_000;

async function send(request: IncomingMessage, response: ServerResponse, { status, body, headers }: Reply) {
  const content = typeof body === 'string' || Buffer.isBuffer(body) ? body : JSON.stringify(body);
  const head = { 'content-type': 'application/json', 'cache-control': 'no-store', ...headers };
  const isPacked = content?.length > shortest && /gzip/.test(String(request.headers['accept-encoding']));
  response.writeHead(status, isPacked ? { ...head, 'content-encoding': 'gzip' } : head);
  response.end(isPacked ? await compress(content) : content);
}
