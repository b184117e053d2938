import type { OfflineQueueJob } from './OfflineQueueJob';

/** On which task the work was done, and for whom. */
export const subjectOfJob = ({ extra, about }: OfflineQueueJob) =>
  [extra?.name, extra?.holderName || about].filter(Boolean).join(', ');

/** The same, with what the work was. */
export const jobName = (job: OfflineQueueJob) => [job.type, subjectOfJob(job)].filter(Boolean).join(', ');
