import type { OfflineQueueJob } from './OfflineQueueJob';

/** What the work was, on which task, and for whom. */
export const jobName = ({ type, extra }: OfflineQueueJob) =>
  [type, extra?.name, extra?.holderName].filter(Boolean).join(', ');
