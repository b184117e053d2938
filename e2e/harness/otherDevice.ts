import { openSite } from '../../scripts/site';
import type { Rabbitry } from '../../server/handler';

type Json = Record<string, unknown>;

/** Another device in the same account, reduced to what reaches the server. */
export async function otherDevice(rabbitry: Rabbitry) {
  const site = await openSite('', rabbitry);
  const ask = async (method: string, path: string, body?: object, headers: HeadersInit = {}) =>
    fetch(`${site.address}/server/${path}`, {
      method,
      headers: { 'content-type': 'application/json', ...headers },
      body: body && JSON.stringify(body),
    });
  const login = await ask('POST', 'login', rabbitry.demoAccount);
  const cookie = login.headers.get('set-cookie')?.split(';')[0] ?? '';
  const json = async (method: string, path: string, body?: object) =>
    (await (await ask(method, `admin/${path}`, body, { cookie })).json()) as never;

  return {
    read: <Answer = Json>(path: string): Promise<Answer> => json('GET', path),
    send: (path: string, body: object): Promise<Json> => json('POST', path, body),
    /** Changes members of a record, which is read and sent back whole. */
    async change(path: string, change: Json | ((record: never) => Json), from: string = path) {
      const record = await json('GET', from);
      const members = typeof change === 'function' ? change(record) : change;
      await json('PUT', path, { ...(record as Json), ...members });
    },
    close: site.close,
  };
}
