import type { OfflineQueueJob } from './OfflineQueueJob';

/** The job's task and animal, such as "Nest box, Clover". */
export const subjectOfJob = ({ extra, about }: OfflineQueueJob) =>
  [extra?.name, extra?.holderName || about].filter(Boolean).join(', ');

/** The same after the kind of work, such as "Task Done, Nest box, Clover". */
export const jobName = (job: OfflineQueueJob) => [job.type, subjectOfJob(job)].filter(Boolean).join(', ');
