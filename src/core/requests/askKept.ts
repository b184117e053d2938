import { storedValues } from '#/core/storage/storedValues';
import type { Answer } from './Answer';
import { askIfNew } from './askIfNew';
import { isRefused } from './refusal';
import { serverChanges } from './serverChanges';

/** Asks for a long list, and stores it under the key. If it hasn't changed, the stored list is the answer. */
export async function askKept<T extends unknown[]>(
  key: string,
  ask: () => Promise<Answer<T>>,
  isForLater = false,
): Promise<Answer<T>> {
  const changes = serverChanges();
  const answer = await askIfNew([key], ask, isForLater);
  if (answer.status === 204) return { ...answer, data: await storedValues.read<T>(key) };
  if (isRefused(answer) || !Array.isArray(answer.data)) return answer;
  // A change since the request may have stored a newer list already.
  if (isForLater && changes !== serverChanges()) return answer;
  storedValues.write(key, answer.data);
  void storedValues.mark(key, answer.mark);
  return answer;
}
