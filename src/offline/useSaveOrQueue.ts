import { createContext, useContext, useRef, useState } from 'react';

import { useIsUnmounted } from '#/core/hooks/useIsUnmounted';
import { useSave, type SaveSteps } from '#/core/hooks/useSave';
import type { Answer } from '#/core/requests/Answer';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { uuid } from '#/core/uuid';
import { addToQueue } from './addToQueue';
import type { SendOrQueueAnswer, SendOrQueue, OfflineQueueJob } from './OfflineQueueJob';
import { sendWork } from './sendWork';

type Steps<Entries> = Omit<SaveSteps<Entries, void, unknown>, 'request' | 'isAccepted'> & {
  /** Passes the entries to `sendOrQueue`, which sends or queues them. Returns nothing if they can't be queued. */
  work: (entries: Entries, sendOrQueue: SendOrQueue) => Promise<SendOrQueueAnswer> | null | undefined;
  /** Sends entries that can't be queued, such as a new record. It needs a network. */
  request?: (entries: Entries) => Promise<Answer<unknown>>;
  /** What follows in place of `after` when the entries wait in the queue. */
  afterQueued: (entries: Entries) => void | Promise<void>;
};

/** The job that the open form corrects. What the form saves replaces it. */
export const CorrectedJob = createContext<OfflineQueueJob['uuid'] | undefined>(undefined);

const failed = { status: 0, ok: false, data: null, isWaiting: false };

/** `useSave` for a form that works in the barn: the entries go to the server or, if nobody answers, into the queue. */
export function useSaveOrQueue<Entries = void>({ work, ...steps }: Steps<Entries>) {
  const corrected = useContext(CorrectedJob);
  const [form] = useState(uuid);
  const isQueued = useRef(false);
  const isLeft = useIsUnmounted();

  return useSave<Entries>({
    ...steps,
    async request(entries) {
      // null means that the system can't tell yet. Then the queue is the safe way.
      const isOnline = (await NetworkStatus.isConnected()) === true;
      const way: SendOrQueue = isOnline ? sendWork : addToQueue;
      const sent = work(entries, (url, type, task, params, origin) =>
        way(url, type, task, params, { ...origin, corrected, form, isLeft: () => isLeft.current }),
      );
      if (!sent) return isOnline && steps.request ? steps.request(entries) : failed;
      const answer = await sent.catch(() => failed);
      isQueued.current = answer.isWaiting;
      return answer;
    },
    after: (data, entries) => (isQueued.current ? steps.afterQueued(entries) : steps.after?.(data, entries)),
  });
}
