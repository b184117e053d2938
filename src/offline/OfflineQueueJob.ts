import type { BirthReport } from '#/api/breeding/BirthReport';
import type { BreedPlanBody } from '#/api/breeding/BreedPlan';
import type { PregnancyCheck } from '#/api/breeding/PregnancyCheck';
import type { Farm } from '#/api/farms/Farm';
import type { GroupWeighing, KitWeighing } from '#/api/kits/kitGroups';
import type { Id } from '#/api/records';
import type { Task } from '#/api/tasks/Task';
import type { TaskEntries } from '#/api/tasks/TaskEntries';
import type { QUEUESTATUSENUM } from '#/core/enums/tasks';
import type { Edit } from '#/core/records/Edit';
import type { Answer } from '#/core/requests/Answer';
import type { User } from '#/core/settings/UserSettings';

/** The kinds of work that can be done without a network. Their texts are stored with the jobs. */
export const OFFLINETYPE = {
  EDIT: 'Edit task',
  PREGCHECK: 'Pregnancy Check',
  SCHEDULEBREED: 'Schedule Breed',
  SCHEDULEBREEDMISSED: 'Schedule Breed Missed',
  LITTERINDIVIDUALWEIGHT: 'Litter Individual Weight',
  LITTERENTIREWEIGHT: 'Litter Entire Weight',
  LITTERBORN: 'Litter Born',
  TASKDONE: 'Task Done',
  TASKDELETE: 'Task Delete',
} as const satisfies Record<string, keyof OfflineWork>;
export type OFFLINETYPE = keyof OfflineWork;

/** What each kind of work needs to be sent. */
export type OfflineWork = {
  'Edit task': { id: Id; edit: Edit<TaskEntries> };
  'Pregnancy Check': PregnancyCheck;
  'Schedule Breed': { id: Id; edit: Edit<BreedPlanBody> };
  'Schedule Breed Missed': Id;
  'Litter Individual Weight': { param: KitWeighing; litterId: Id };
  'Litter Entire Weight': { param: GroupWeighing; litterId: Id };
  'Litter Born': BirthReport;
  /** `isClosed` is the state that the task had before. */
  'Task Done': { id: Id; isClosed: unknown };
  'Task Delete': Id;
};

/** The account that did the work, and its farm at that time. The work is sent only for these two. */
export type JobScope = { owner: User['id']; farm: Pick<Farm, 'id' | 'name'> | null };

/** Work in the queue. It stays in the history after it was sent; `afterRun` lists its states. */
export type OfflineQueueJob<Type extends OFFLINETYPE = OFFLINETYPE> = Partial<JobScope> & {
  uuid: string;
  /** The task from which the work was done. */
  id: Id | null;
  /** Only for people who read the history; the job is sent without it. */
  url: string;
  type: Type;
  params: OfflineWork[Type];
  /** The task as it was then. It gives the job its name, and opens its form. Earlier versions left it out. */
  extra: Task | null;
  /** The pattern of the days in `extra`, which are texts as in any task. */
  datePattern?: string;
  /** Names the animals where no task does. */
  about?: string;
  /** The form in which it was entered, from opening to closing. */
  form?: string;
  /** Runs left. Only a refusal uses one up. */
  attempt: number;
  status: QUEUESTATUSENUM;
  /** The JSON text of why the last run failed. */
  reason?: string;
  /** `params` as last sent, perhaps before a correction, if the server may have them. A refusal removes it. */
  sent?: OfflineWork[Type];
  /** Counts the runs and the refusals. `executeQueue` compares it to see which jobs were tried since it was called. */
  tries?: number;
};

/**
 * Work with its address and the task that asked for it. `corrected` is the job in whose form it was entered, and `isLeft`
 * tells whether that form has been closed since.
 */
export type Work<Type extends OFFLINETYPE> = [
  ...[url: string, type: Type, task: Task | null, params: OfflineWork[Type]],
  origin?: Pick<OfflineQueueJob, 'about' | 'form'> & {
    corrected?: OfflineQueueJob['uuid'];
    isLeft?: () => boolean;
  },
];

/**
 * The answer of a `SendOrQueue`. Plain requests have no `isWaiting`, so the compiler rejects a form that bypasses the
 * queue, where older work on its record may wait.
 */
export type SendOrQueueAnswer = Answer<unknown> & { isWaiting: boolean };

/** How work leaves a form or a list: for the server at once, or for the queue until there is a network. */
export type SendOrQueue = <Type extends OFFLINETYPE>(...work: Work<Type>) => Promise<SendOrQueueAnswer>;
