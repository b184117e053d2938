import { storedValues } from '#/core/storage/storedValues';
import type { Answer } from './Answer';
import { isRefused } from './refusal';
import { askSo } from './send';

/** Asks for a long list, and keeps it under the key. Where it is still the kept one, that is the answer. */
export async function askKept<T extends unknown[]>(
  key: string,
  ask: () => Promise<Answer<T>>,
  isForLater = false,
): Promise<Answer<T>> {
  const knownMark = await storedValues.markOf(key);
  const answer = await askSo({ isForLater, knownMark }, ask);
  if (answer.status === 204) return { ...answer, data: await storedValues.read<T>(key) };
  if (isRefused(answer) || !Array.isArray(answer.data)) return answer;
  storedValues.write(key, answer.data);
  void storedValues
    .mark(key, answer.mark)
    .catch((error: unknown) => console.warn(`"${key}" is not kept`, error));
  return answer;
}
