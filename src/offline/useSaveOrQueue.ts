import { useRef } from 'react';

import { useSave, type SaveSteps } from '#/core/hooks/useSave';
import type { Answer } from '#/core/requests/Answer';
import { NetworkStatus } from '#/core/requests/NetworkStatus';

type Steps<Entries, Data> = SaveSteps<Entries, void, Data> & {
  /** Puts the entries into the queue. Fails when they can't wait there, such as work without a task. */
  queue: (entries: Entries) => unknown;
  /** What follows in place of `after` when the entries wait in the queue. */
  afterQueued: (entries: Entries) => void | Promise<void>;
};

/** `useSave` for a form that works in the barn: the entries go to the server or, without a network, into the queue. */
export function useSaveOrQueue<Entries = void, Data = unknown>(steps: Steps<Entries, Data>) {
  const isQueued = useRef(false);

  async function queue(entries: Entries): Promise<Answer<Data>> {
    try {
      await steps.queue(entries);
      return { status: 202, ok: true, data: null };
    } catch {
      return { status: 0, ok: false, data: null };
    }
  }

  return useSave<Entries, Data>({
    ...steps,
    async request(entries, uploaded) {
      // While the system can't tell, waiting in the queue is the safe way.
      isQueued.current = (await NetworkStatus.isConnected()) !== true;
      return isQueued.current ? queue(entries) : steps.request(entries, uploaded);
    },
    isAccepted: (data) => isQueued.current || steps.isAccepted?.(data) !== false,
    after: (data, entries) => (isQueued.current ? steps.afterQueued(entries) : steps.after?.(data, entries)),
  });
}
