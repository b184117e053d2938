import { storedValues } from '#/core/storage/storedValues';
import type { Answer } from './Answer';
import { askSo } from './send';

/**
 * Asks for what these entries keep. Where all of them still hold the server's answer, it comes as status 204, unread.
 * Whoever writes another answer into them also notes its mark there.
 */
export async function askIfNew<T>(
  entries: string[],
  ask: () => Promise<Answer<T>>,
  isForLater = false,
): Promise<Answer<T>> {
  const [known, ...others] = await Promise.all(entries.map(storedValues.markOf));
  const knownMark = others.every((mark) => mark === known) ? known : '';
  return askSo({ isForLater, knownMark }, ask);
}
