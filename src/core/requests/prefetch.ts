import { storedValues } from '#/core/storage/storedValues';
import type { Answer } from './Answer';
import { askIfChanged } from './askIfChanged';
import { isRefused } from './refusal';

/**
 * Fetches one list for the cache. A failure is only logged: the other lists go on, and the cached one stays. For a long
 * list, `entries` are the keys under which it is stored. It is only read if it has changed.
 */
export function prefetch<T extends object>(
  request: () => Promise<Answer<T>>,
  write: (data: T) => unknown,
  entries: string[] = [],
) {
  return async () => {
    try {
      const answer = await askIfChanged(entries, request, true);
      // A refused list comes as a message in its place, sometimes under a success status.
      if (isRefused(answer) || !answer.data || 'message' in answer.data) return;
      await write(answer.data);
      await Promise.all(entries.map((entry) => storedValues.mark(entry, answer.mark)));
    } catch (error) {
      console.warn('A list was not fetched for later', error);
    }
  };
}
