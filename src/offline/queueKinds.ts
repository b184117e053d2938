import { BreederService } from '#/api/breeders/BreederService';
import { LitterService } from '#/api/litters/LitterService';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import { TaskService } from '#/api/tasks/TaskService';
import type { Answer } from '#/core/requests/Answer';
import { isRefused } from '#/core/requests/refusal';
import { OFFLINETYPE, type OfflineWork } from './OfflineQueueJob';

type QueueKind<Type extends OFFLINETYPE> = {
  type: Type;
  send(params: OfflineWork[Type]): Promise<Answer<unknown>>;
  /** What an accepted answer must hold. */
  proof?: 'success' | 'status';
  success: string;
  /** Shown when the server refuses without a word of its own. */
  refusal?: string;
};
const kind = <Type extends OFFLINETYPE>(entry: QueueKind<Type>) => entry;

const weighing = {
  proof: 'status',
  success: 'Weight saved successfully',
  refusal: 'Failed to save the weight try again later',
} as const;

/** How each kind of offline work reaches the server. */
export const queueKinds = {
  editTask: kind({
    type: OFFLINETYPE.EDIT,
    send: TaskService.updateTask,
    success: 'Task updated successfully.',
  }),
  pregCheckDoTask: kind({
    type: OFFLINETYPE.PREGCHECK,
    send: (check) => BreederService.pregnancyCheckAdd(check.event_id, check),
    proof: 'success',
    success: 'Pregnancy check update successfully',
    refusal: 'Pregnancy check Failed',
  }),
  scheduleBreedkDoTask: kind({
    type: OFFLINETYPE.SCHEDULEBREED,
    send: ScheduleService.updateBreedPlan,
    success: 'Breeding tasks updated successfully',
    refusal: 'Breeding tasks failed.',
  }),
  scheduleBreedkMissedTask: kind({
    type: OFFLINETYPE.SCHEDULEBREEDMISSED,
    send: TaskService.missed,
    proof: 'status',
    success: 'Breeding missed updated successfully',
    refusal: 'Breeding missed tasks failed.',
  }),
  litterIndividualWeightTask: kind({
    type: OFFLINETYPE.LITTERINDIVIDUALWEIGHT,
    send: ({ litterId, param }) => LitterService.saveWeigh(litterId, param),
    ...weighing,
  }),
  litterEntireWeightTask: kind({
    type: OFFLINETYPE.LITTERENTIREWEIGHT,
    send: ({ litterId, param }) => LitterService.saveLitterWeigh(litterId, param),
    ...weighing,
  }),
  birthNewDbTask: kind({
    type: OFFLINETYPE.LITTERBORN,
    send: ScheduleService.saveBreedPlan,
    success: 'Litter born successfully',
  }),
  doneDbTask: kind({
    type: OFFLINETYPE.TASKDONE,
    async send({ id, isClosed, edit }) {
      const edited = edit && (await TaskService.updateTask(edit));
      return edited && isRefused(edited) ? edited : TaskService.closeTask(id, isClosed);
    },
    success: 'Task done successfully',
  }),
  deleteDbTask: kind({
    type: OFFLINETYPE.TASKDELETE,
    send: (taskId) => TaskService.deleteTask(taskId, false),
    success: 'Task deleted successfully',
  }),
};

export type AnyQueueKind = QueueKind<OFFLINETYPE>;

/** undefined for a job that another version of the app has left. */
export function kindOf(type: string): AnyQueueKind | undefined {
  const kinds: AnyQueueKind[] = Object.values(queueKinds);
  return kinds.find((entry) => entry.type === type);
}
