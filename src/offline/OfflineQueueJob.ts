import type { BirthReport } from '#/api/breeding/BirthReport';
import type { BreedPlanBody } from '#/api/breeding/BreedPlan';
import type { PregnancyCheck } from '#/api/breeding/PregnancyCheck';
import type { GroupWeighing, KitWeighing } from '#/api/kits/kitGroups';
import type { Id } from '#/api/records';
import type { Task } from '#/api/tasks/Task';
import type { QUEUESTATUSENUM } from '#/core/enums/tasks';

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
} as const;
export type OFFLINETYPE = (typeof OFFLINETYPE)[keyof typeof OFFLINETYPE];

/** What each kind of work needs to be sent. */
export type OfflineWork = {
  'Edit task': Task;
  'Pregnancy Check': PregnancyCheck;
  'Schedule Breed': BreedPlanBody & { id: Id };
  'Schedule Breed Missed': Id;
  'Litter Individual Weight': { param: KitWeighing; litterId: Id };
  'Litter Entire Weight': { param: GroupWeighing; litterId: Id };
  'Litter Born': BirthReport;
  /** `isClosed` is the state that the task had before; `edit` is what was typed before, and didn't get away. */
  'Task Done': { id: Id; isClosed: unknown; task: Task; edit?: Task };
  'Task Delete': Id;
};

/** A piece of work taken offline. It stays in the history when it has run. */
export type OfflineQueueJob<Type extends OFFLINETYPE = OFFLINETYPE> = {
  uuid: string;
  /** The task from which the work was done. */
  id: Id | null;
  /** Only for people who read the history; the job is sent without it. */
  url: string;
  type: Type;
  params: OfflineWork[Type];
  extra: unknown;
  /** Runs left. */
  attempt: number;
  status: QUEUESTATUSENUM;
  /** The JSON text of why the last run failed. */
  reason?: string;
};
