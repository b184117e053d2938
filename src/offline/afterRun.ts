import { QUEUESTATUSENUM } from '#/core/enums/tasks';
import type { OfflineQueueJob } from './OfflineQueueJob';

/** How a run of a job can end. "gone": its record was deleted. "differs": the server has it with other entries. */
export type Outcome = 'accepted' | 'refused' | 'gone' | 'differs' | 'unanswered';

type Change = (job: OfflineQueueJob, reason?: string) => Partial<OfflineQueueJob>;

const done: Change = () => ({ status: QUEUESTATUSENUM.DONE, reason: '' });

/**
 * What a run makes of a job, and with that all of its states:
 *
 * | status  | runs left | `sent` | next                                                              |
 * | ------- | --------- | ------ | ----------------------------------------------------------------- |
 * | Pending | 3         | no     | is sent                                                           |
 * | Pending | 3, 2 or 1 | yes    | the server is asked whether it was done; if not, it is sent again |
 * | Pending | 2 or 1    | no     | was refused, and is sent again with the next run                  |
 * | Failed  | 0         | no     | was refused for good, and waits for the user                      |
 * | Failed  | 0         | yes    | is on the server with other entries, or may be: the user decides  |
 * | Done    | any       | yes    | -                                                                 |
 *
 * In the queue, later work on the same task waits until a job is done or has failed. What makes no sense without a failed
 * job waits on (`nextOf`). `sendWork` lets new work pass a refused job, too.
 */
export const afterRun: Record<Outcome, Change> = {
  accepted: done,
  // The record was deleted, so nobody needs the work any more.
  gone: done,
  refused: ({ attempt, tries = 0 }, reason) => ({
    attempt: attempt - 1,
    status: attempt > 1 ? QUEUESTATUSENUM.PENDING : QUEUESTATUSENUM.FAILED,
    sent: undefined,
    tries: tries + 1,
    reason: JSON.stringify(reason),
  }),
  differs: (_, reason) => ({ attempt: 0, status: QUEUESTATUSENUM.FAILED, reason: JSON.stringify(reason) }),
  unanswered: (_, reason) => ({ reason: JSON.stringify(reason) }),
};
