import { openSite } from '../../scripts/site';
import type { Rabbitry } from '../../server/handler';

/** Sends a change as another device of the same account does, whatever the network of the visitor's own. */
export async function elsewhere(rabbitry: Rabbitry, path: string, change: object) {
  const site = await openSite('', rabbitry);
  const post = (to: string, body: object, cookie = '') =>
    fetch(new URL(`/server/${to}`, site.address), {
      method: 'POST',
      headers: { 'content-type': 'application/json', cookie },
      body: JSON.stringify(body),
    });
  try {
    const signedIn = await post('login', rabbitry.demoAccount);
    const answer = await post(path, change, signedIn.headers.get('set-cookie')?.split(';')[0]);
    if (!answer.ok) throw new Error(`${path} was refused: ${await answer.text()}`);
  } finally {
    await site.close();
  }
}
