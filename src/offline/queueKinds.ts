import { planBody, planEntries } from '#/api/breeding/planBody';
import { BreederService } from '#/api/breeders/BreederService';
import type { BreedPlan } from '#/api/breeding/BreedPlan';
import { findLitterOfPlan } from '#/api/litters/findLitterOfPlan';
import { LitterService } from '#/api/litters/LitterService';
import { isLitterOf } from '#/api/breeding/isLitterOf';
import { reportBirth } from '#/api/breeding/reportBirth';
import type { Id } from '#/api/records';
import { saveTask } from '#/api/tasks/saveTask';
import { editedTask } from '#/api/tasks/editedTask';
import type { Task } from '#/api/tasks/Task';
import { saveBreedPlan } from '#/api/tasks/saveBreedPlan';
import { taskEntriesOf } from '#/api/tasks/taskEntriesOf';
import { TaskService } from '#/api/tasks/TaskService';
import { isEditApplied } from '#/core/records/isEditApplied';
import { applyEdit } from '#/core/records/applyEdit';
import type { Answer } from '#/core/requests/Answer';
import { isProcessed } from '#/core/requests/isProcessed';
import { isRefused } from '#/core/requests/refusal';
import { withRequestOptions } from '#/core/requests/send';
import { toAccountFormat } from '#/core/requests/toAccountFormat';
import { formatsCheck } from '#/core/settings/formats';
import { sameJson } from '#/core/sameJson';
import type { OFFLINETYPE, OfflineWork } from './OfflineQueueJob';

/** What the server has of some work. */
type Trace = 'all' | 'differs' | 'nothing' | 'no record';

type QueueKind<Type extends OFFLINETYPE> = {
  /** What the work changes. Newer work of its kind on the same record takes its place. */
  recordOf: (params: OfflineWork[Type]) => Id;
  /** Other kinds of work on the same record that this one makes superfluous. */
  replaces?: readonly OFFLINETYPE[];
  send: (params: OfflineWork[Type]) => Promise<Answer<unknown>>;
  /** Asks the server whether it has the work. `sent` is the work as it was last sent, perhaps before a correction. */
  find: (params: OfflineWork[Type], sent?: OfflineWork[Type]) => Promise<Trace>;
  /** The task as lists show it while the work waits. Without this, the work ends its task, and lists leave it out. */
  shownAs?: (task: Task, params: OfflineWork[Type]) => Task;
  /** A 404 counts as a refusal. For other work it means that the record was deleted, and the job is done. */
  outlives?: true;
  /** A member that has to be true in the answer, or the work counts as refused. */
  proof?: 'success' | 'status';
  success: string;
  /** Shown when the server refuses without a message. */
  refusal?: string;
};

/** Asks for a record and tests it. Throws when the server gives no usable answer, so that the job goes on waiting. */
async function look<Data>(request: Promise<Answer<Data>>, test: (record: Data) => boolean | 'differs') {
  const answer = await request;
  if (answer.status === 404) return 'no record';
  if (!isProcessed(answer) || isRefused(answer) || !answer.data) throw answer;
  const found = test(answer.data);
  return found === true ? 'all' : found || 'nothing';
}

const ofTask = (id: Id, test: (task: Task) => boolean) => look(TaskService.getById(id), test);
const ofPlan = (id: Id, test: (plan: BreedPlan) => boolean) => look(TaskService.getPlansEvents(id), test);
const isSet = (flag: unknown) => Number(flag) === 1;
const isSame = (one: unknown, sent: unknown) => Number(one) === Number(toAccountFormat('', sent));

const weighing = {
  recordOf: ({ litterId, param }: { litterId: Id; param: { date: unknown } }) =>
    `${litterId} ${JSON.stringify(param.date)}`,
  proof: 'status',
  success: 'Weight saved successfully',
  refusal: 'Failed to save the weight try again later',
} as const;

/** How each kind of offline work reaches the server. */
export const queueKinds: { [Type in OFFLINETYPE]: QueueKind<Type> } = {
  'Edit task': {
    recordOf: ({ id }) => id,
    replaces: ['Task Delete'],
    send: ({ id, edit }) => saveTask(id, edit),
    find: ({ id, edit }) => ofTask(id, (task) => isEditApplied(taskEntriesOf(task), edit)),
    shownAs: (task, { edit }) => editedTask(task, edit),
    success: 'Task updated successfully.',
  },
  'Pregnancy Check': {
    recordOf: (check) => check.event_id,
    send: (check) => BreederService.pregnancyCheckAdd(check.event_id, check),
    // The server doesn't tell the check's result. So a closed task only counts if the same check was sent before.
    find: (check, sent) => ofTask(check.event_id, ({ closed }) => isSet(closed) && sameJson(check, sent)),
    proof: 'success',
    success: 'Pregnancy check update successfully',
    refusal: 'Pregnancy check Failed',
  },
  'Schedule Breed': {
    recordOf: ({ id }) => id,
    send: ({ id, edit }) => saveBreedPlan(id, (newest) => applyEdit(planBody(newest), edit)),
    find: ({ id, edit }) => ofPlan(id, (plan) => isEditApplied(planEntries(plan), edit)),
    success: 'Breeding tasks updated successfully',
    refusal: 'Breeding tasks failed.',
  },
  'Schedule Breed Missed': {
    recordOf: (planId) => planId,
    replaces: ['Litter Born'],
    send: (planId) => TaskService.missed(planId),
    find: (planId) => ofPlan(planId, ({ missed }) => isSet(missed)),
    proof: 'status',
    success: 'Breeding missed updated successfully',
    refusal: 'Breeding missed tasks failed.',
  },
  'Litter Individual Weight': {
    send: ({ litterId, param }) => LitterService.saveWeigh(litterId, param),
    find: ({ litterId, param }) =>
      look(LitterService.getLitterWeigh(litterId), (kits) =>
        param.kits.every(({ id, current_weight }) =>
          kits.some((kit) => kit.id === id && isSame(kit.current_weight, current_weight)),
        ),
      ),
    ...weighing,
  },
  'Litter Entire Weight': {
    send: ({ litterId, param }) => LitterService.saveLitterWeigh(litterId, param),
    find: ({ litterId, param }) =>
      look(LitterService.getLitter(litterId), (litter) => isSame(litter.total_weight, param.weight)),
    ...weighing,
  },
  'Litter Born': {
    recordOf: ({ breedplan }) => breedplan,
    replaces: ['Schedule Breed Missed'],
    send: reportBirth,
    async find(report, sent = report) {
      const failure = await formatsCheck.ensure();
      if (failure) throw failure;
      const isHere = sent.breedplan === report.breedplan;
      return look(
        findLitterOfPlan(sent.breedplan),
        ({ litter }) => litter !== null && ((isHere && isLitterOf(litter, report)) || 'differs'),
      );
    },
    outlives: true,
    success: 'Litter born successfully',
  },
  'Task Done': {
    recordOf: ({ id }) => id,
    replaces: ['Task Delete'],
    send: ({ id, isClosed }) => TaskService.closeTask(id, isClosed),
    find: ({ id, isClosed }) => ofTask(id, ({ closed }) => isSet(closed) !== isSet(isClosed)),
    success: 'Task done successfully',
  },
  'Task Delete': {
    recordOf: (taskId) => taskId,
    replaces: ['Edit task', 'Task Done'],
    send: (taskId) => TaskService.deleteTask(taskId, false),
    // A missing task is what the user wanted, so no alert mentions it.
    find: (taskId) => withRequestOptions({ isBackground: true }, () => ofTask(taskId, () => false)),
    success: 'Task deleted successfully',
  },
};
