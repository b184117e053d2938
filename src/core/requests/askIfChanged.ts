import { storedValues } from '#/core/storage/storedValues';
import type { Answer } from './Answer';
import { withRequestOptions } from './send';

/**
 * A conditional request for what is stored under these keys. If the server's answer is still the stored one, it comes
 * as status 204 without data. Callers that store a new answer also store its mark, by `storedValues.mark`.
 */
export async function askIfChanged<T>(
  entries: string[],
  ask: () => Promise<Answer<T>>,
  isBackground = false,
): Promise<Answer<T>> {
  const [known, ...others] = await Promise.all(entries.map(storedValues.markOf));
  const knownMark = others.every((mark) => mark === known) ? known : '';
  return withRequestOptions({ isBackground, knownMark }, ask);
}
