import { randomUUID } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';

import { Reply } from '../http/Reply';
import type { Call, OpenRoutes } from '../http/router';
import { text } from '../records/values';
import type { Upload, World } from '../records/World';

const folder = join(__dirname, '..', 'demo', 'pictures');
const types: Record<string, string> = { '.jpg': 'image/jpeg', '.png': 'image/png' };

const keep = { 'cache-control': 'max-age=3600' };

async function serveFile(path: string) {
  const file = normalize(join(folder, path));
  const type = types[extname(file)];
  if (!file.startsWith(folder) || !type) return undefined;
  try {
    return new Reply(200, await readFile(file), { 'content-type': type, ...keep });
  } catch {
    return undefined;
  }
}

/** Keeps a file and gives the path under which everybody who knows it can fetch it. */
export function storeUpload(world: World, upload: Upload): string {
  const name = randomUUID();
  world.uploads.set(name, upload);
  return `uploads/${name}`;
}

/** Stands in for the image host, when the app's build settings name this server as the host. */
function hostImage({ world, body, root }: Call) {
  const [, type = '', data = ''] = /^data:([\w/+.-]+);base64,(.+)$/s.exec(text(body.file)) ?? [];
  if (!type.startsWith('image/') || !data)
    return new Reply(400, { error: { message: 'Invalid image file' } });
  const path = storeUpload(world, { type, content: Buffer.from(data, 'base64') });
  return { secure_url: root + path, public_id: path.slice(8) };
}

export const pictureRoutes: OpenRoutes = {
  'GET media/:folder/:file': ({ params }) => serveFile(join('media', params.folder ?? '', params.file ?? '')),
  'GET img/:file': ({ params }) => serveFile(join('img', params.file ?? '')),
  'GET uploads/:name': ({ world, params }) => {
    const upload = world.uploads.get(params.name ?? '');
    // Anybody's file, under the app's own address: no page in it may run scripts there.
    const safe = { 'content-security-policy': 'sandbox', 'x-content-type-options': 'nosniff' };
    return upload && new Reply(200, upload.content, { 'content-type': upload.type, ...safe, ...keep });
  },
  'POST image-host/v1_1/:account/image/upload': hostImage,
};
