import { planBody, planEntries } from '#/api/breeding/planBody';
import { BreederService } from '#/api/breeders/BreederService';
import type { Kit } from '#/api/kits/Kit';
import type { WeighedKit } from '#/api/kits/kitGroups';
import { LitterService } from '#/api/litters/LitterService';
import type { Id } from '#/api/records';
import { saveTask } from '#/api/tasks/saveTask';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import type { Task } from '#/api/tasks/Task';
import { saveBreedPlan } from '#/api/tasks/saveBreedPlan';
import { taskEntriesOf } from '#/api/tasks/taskEntriesOf';
import { TaskService } from '#/api/tasks/TaskService';
import type { Edit } from '#/core/records/Edit';
import { layOver } from '#/core/records/layOver';
import { accepted, type Answer } from '#/core/requests/Answer';
import { isRefused } from '#/core/requests/refusal';
import { sameJson } from '#/core/sameJson';
import { isJudged } from './isJudged';
import type { OFFLINETYPE, OfflineWork } from './OfflineQueueJob';

/** What the callers of `sendWork` read of an accepted answer. */
type AnswerTo<Type extends OFFLINETYPE> = Type extends 'Edit task'
  ? Task
  : Type extends 'Task Done'
    ? { event?: Task }
    : unknown;

type QueueKind<Type extends OFFLINETYPE> = {
  /** What the work changes. Newer work of its kind on the same record takes its place. */
  recordOf: (params: OfflineWork[Type]) => Id;
  send: (params: OfflineWork[Type]) => Promise<Answer<AnswerTo<Type>>>;
  /** Asks the server whether a run that got no answer has done the work. */
  isDone: (params: OfflineWork[Type]) => Promise<boolean>;
  /** Newer work that takes along what the older one has changed. */
  join?: (older: OfflineWork[Type], newer: OfflineWork[Type]) => OfflineWork[Type];
  /** What an accepted answer must hold. */
  proof?: 'success' | 'status';
  success: string;
  /** Shown when the server refuses without a word of its own. */
  refusal?: string;
};

/** Asks for a record. Where there is none, nothing was done to it; without an answer about it, the job waits on. */
async function hasServer<Data>(request: Promise<Answer<Data>>, test: (record: Data) => boolean) {
  const answer = await request;
  if (answer.status === 404) return false;
  if (!isJudged(answer) || isRefused(answer) || !answer.data) throw new Error('The server did not answer.');
  return test(answer.data);
}

type EditOf<Entries extends object> = { id: Id; edit: Edit<Entries> };

const isLaid = <Entries extends object>(now: Entries, edit: Edit<Entries>) =>
  sameJson(layOver(now, edit), now);

const joinEdits = <Entries extends object>(older: EditOf<Entries>, { id, edit }: EditOf<Entries>) => ({
  id,
  edit: { from: { ...edit.from, ...older.edit.from }, to: layOver(older.edit.to, edit) },
});

const isSet = (flag: unknown) => Number(flag) === 1;
const isSameWeight = (kit: Kit, other: WeighedKit) =>
  Number(kit.current_weight) === Number(other.current_weight);

const weighing = {
  proof: 'status',
  success: 'Weight saved successfully',
  refusal: 'Failed to save the weight try again later',
} as const;

/** How each kind of offline work reaches the server. */
export const queueKinds: { [Type in OFFLINETYPE]: QueueKind<Type> } = {
  'Edit task': {
    recordOf: ({ id }) => id,
    send: ({ id, edit }) => saveTask(id, edit),
    isDone: ({ id, edit }) => hasServer(TaskService.getById(id), (task) => isLaid(taskEntriesOf(task), edit)),
    join: joinEdits,
    success: 'Task updated successfully.',
  },
  'Pregnancy Check': {
    recordOf: (check) => check.event_id,
    send: (check) => BreederService.pregnancyCheckAdd(check.event_id, check),
    isDone: (check) => hasServer(TaskService.getById(check.event_id), ({ closed }) => isSet(closed)),
    proof: 'success',
    success: 'Pregnancy check update successfully',
    refusal: 'Pregnancy check Failed',
  },
  'Schedule Breed': {
    recordOf: ({ id }) => id,
    send: ({ id, edit }) => saveBreedPlan(id, (newest) => layOver(planBody(newest), edit)),
    isDone: ({ id, edit }) =>
      hasServer(ScheduleService.getBreedPlan({ id }), (plan) => isLaid(planEntries(plan), edit)),
    join: joinEdits,
    success: 'Breeding tasks updated successfully',
    refusal: 'Breeding tasks failed.',
  },
  'Schedule Breed Missed': {
    recordOf: (planId) => planId,
    send: (planId) => TaskService.missed(planId),
    isDone: (planId) =>
      hasServer(ScheduleService.getBreedPlan({ id: planId }), ({ missed }) => isSet(missed)),
    proof: 'status',
    success: 'Breeding missed updated successfully',
    refusal: 'Breeding missed tasks failed.',
  },
  'Litter Individual Weight': {
    recordOf: ({ litterId, param }) => `${litterId} ${JSON.stringify(param.date)}`,
    send: ({ litterId, param }) => LitterService.saveWeigh(litterId, param),
    isDone: ({ litterId, param }) =>
      hasServer(LitterService.getLitterWeigh(litterId), (kits) =>
        param.kits.every((sent) => kits.some((kit) => kit.id === sent.id && isSameWeight(kit, sent))),
      ),
    ...weighing,
  },
  'Litter Entire Weight': {
    recordOf: ({ litterId, param }) => `${litterId} ${JSON.stringify(param.date)}`,
    send: ({ litterId, param }) => LitterService.saveLitterWeigh(litterId, param),
    isDone: ({ litterId, param }) =>
      hasServer(
        LitterService.getLitter(litterId),
        (litter) => Number(litter.total_weight) === Number(param.weight),
      ),
    ...weighing,
  },
  'Litter Born': {
    recordOf: ({ breedplan }) => breedplan,
    send: (report) => ScheduleService.saveBreedPlan(report),
    isDone: ({ breedplan }) =>
      hasServer(ScheduleService.getBreedPlan({ id: breedplan }), ({ birthed }) => isSet(birthed)),
    success: 'Litter born successfully',
  },
  'Task Done': {
    recordOf: ({ id }) => id,
    send: ({ id, isClosed }) => TaskService.closeTask(id, isClosed),
    isDone: ({ id, isClosed }) =>
      hasServer(TaskService.getById(id), ({ closed }) => isSet(closed) !== isSet(isClosed)),
    success: 'Task done successfully',
  },
  'Task Delete': {
    recordOf: (taskId) => taskId,
    async send(taskId) {
      const answer = await TaskService.deleteTask(taskId, false);
      // The task was deleted on another device.
      return answer.status === 404 ? accepted({}) : answer;
    },
    // To delete a task twice does no harm.
    isDone: async () => false,
    success: 'Task deleted successfully',
  },
};
