import { once } from 'node:events';
import { type IncomingMessage, request } from 'node:http';
import { text } from 'node:stream/consumers';

import { openSite, type Site } from '../../scripts/site';
import type { Rabbitry } from '../../server/handler';

type Json = Record<string, unknown>;

type Step = { id: number | string; name: string; days: number; icon: string };
type Settings = {
  user: { id: number; name: string; currency: string; date_format: string };
  chains: { id: number; items: Step[] }[];
};

/** Doesn't use `fetch`: on a phone that belongs to the visitor, with their cookies and network. */
async function ask(site: Site, method: string, path: string, body?: object, cookie = '') {
  const headers = { 'content-type': 'application/json', cookie };
  const asked = request(`${site.address}/server/${path}`, { method, headers, agent: false });
  asked.end(body && JSON.stringify(body));
  const [answer] = (await once(asked, 'response')) as [IncomingMessage];
  const reply = await text(answer);
  if (answer.statusCode !== 200) throw new Error(`${method} ${path} was refused: ${reply}`);
  return { cookie: answer.headers['set-cookie']?.[0]?.split(';')[0], record: JSON.parse(reply) as unknown };
}

/** Another device in the same account, reduced to what reaches the server. It signs in when it is first used. */
export function otherDevice(rabbitry: Rabbitry) {
  let site: Promise<Site> | undefined;
  let cookie: Promise<string | undefined> | undefined;

  async function send(method: string, path: string, body?: object): Promise<unknown> {
    const opened = await (site ??= openSite('', rabbitry));
    cookie ??= ask(opened, 'POST', 'login', rabbitry.demoAccount).then((answer) => answer.cookie);
    return (await ask(opened, method, `admin/${path}`, body, await cookie)).record;
  }

  const settings = () => send('GET', 'users/settings/getDataCurrent') as Promise<Settings>;

  return {
    read: <Answer = Json>(path: string) => send('GET', path) as Promise<Answer>,
    send: (path: string, body: object) => send('POST', path, body),
    settings,
    /** Changes members of the account. */
    async changeSettings(change: (now: Settings) => Json) {
      const now = await settings();
      await send('POST', `users/${now.user.id}/settings`, { ...now.user, ...change(now) });
    },
    /** Changes members of a record, which is read and sent back whole. */
    async change(path: string, change: Json | ((record: never) => Json), from: string = path) {
      const record = (await send('GET', from)) as Json;
      const members = typeof change === 'function' ? change(record as never) : change;
      await send('PUT', path, { ...record, ...members });
    },
    close: async () => (await site)?.close(),
  };
}
