import { storedValues } from '#/core/storage/storedValues';
import type { Answer } from './Answer';
import { askIfChanged } from './askIfChanged';
import { isRefused } from './refusal';
import { serverChanges } from './serverChanges';

/** Asks for a long list, and stores it under the key. If it hasn't changed, the stored list is the answer. */
export async function askAndCache<T extends unknown[]>(
  key: string,
  ask: () => Promise<Answer<T>>,
  isBackground = false,
): Promise<Answer<T>> {
  const changes = serverChanges();
  const answer = await askIfChanged([key], ask, isBackground);
  if (answer.status === 204) return { ...answer, data: await storedValues.read<T>(key) };
  if (isRefused(answer) || !Array.isArray(answer.data)) return answer;
  // A change since the request may have stored a newer list already.
  if (isBackground && changes !== serverChanges()) return answer;
  storedValues.write(key, answer.data);
  void storedValues.mark(key, answer.mark);
  return answer;
}
