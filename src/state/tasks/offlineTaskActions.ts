import type { BirthReport } from '#/api/breeding/BirthReport';
import type { PregnancyCheck } from '#/api/breeding/PregnancyCheck';
import type { Id } from '#/api/records';
import { editedTask } from '#/api/tasks/editedTask';
import type { Task } from '#/api/tasks/Task';
import type { TaskEntries } from '#/api/tasks/TaskEntries';
import type { Edit } from '#/core/records/Edit';
import { path } from '#/core/requests/endpoints';
import { isRefused } from '#/core/requests/refusal';
import { addToQueue } from '#/offline/addToQueue';
import { type SendOrQueue, OFFLINETYPE, type OfflineWork } from '#/offline/OfflineQueueJob';
import { apiBaseUri } from '#/platform/buildSettings';
import type { Action, Dispatch } from '#/state/Action';
import { ActionTypes } from '#/state/ActionTypes';

/** Sends or queues the work, and shows it as done only then, when it can't be lost. Refused work stays to be done. */
function handing<Type extends OFFLINETYPE>(
  sendOrQueue: SendOrQueue,
  task: Task | null,
  type: Type,
  work: { address: string; params: OfflineWork[Type] } & { about?: string },
  outcome?: Action | ((data: unknown) => Action),
) {
  return async (dispatch: Dispatch) => {
    const { address, params, ...origin } = work;
    const answer = await sendOrQueue(apiBaseUri + address, type, task, params, origin);
    if (outcome && !isRefused(answer))
      dispatch(typeof outcome === 'function' ? outcome(answer.data) : outcome);
    return answer;
  };
}

/** The server decides what becomes of the task; until then no list shows it. */
const performed = (task: Task | null): Action | undefined =>
  task ? { type: ActionTypes.DONE_TASK_SUCCESS, payload: { id: task.id } } : undefined;

/**
 * Work that can be done without a network. By default it waits in the queue; `sendWork` sends it at once. `about` names
 * the animals where there is no task to name them.
 */
export const offlineTaskActions = {
  /** The server finds the new subject by its id; the lists on the device need its record. */
  update_task_db: (
    task: Task,
    edit: Edit<TaskEntries>,
    subject?: Pick<Task, 'breeders' | 'litters'>,
    sendOrQueue: SendOrQueue = addToQueue,
  ) =>
    handing(
      sendOrQueue,
      task,
      OFFLINETYPE.EDIT,
      { address: path`admin/events/${task.id}`, params: { id: task.id, edit } },
      (saved) => ({
        type: ActionTypes.UPDATE_TASK_SUCCESS,
        payload: (saved as Task | null) ?? { ...editedTask(task, edit), ...subject },
      }),
    ),

  /** `isClosed` is the task's state before the change. */
  task_done_db: (task: Task, isClosed: Task['closed'], sendOrQueue: SendOrQueue = addToQueue) =>
    handing(
      sendOrQueue,
      task,
      OFFLINETYPE.TASKDONE,
      { address: 'admin/reopen', params: { id: task.id, isClosed } },
      (saved) => ({
        type: ActionTypes.DONE_TASK_SUCCESS,
        payload: {
          id: task.id,
          closed: (saved as { event?: Task } | null)?.event?.closed ?? (Number(isClosed) === 1 ? 0 : 1),
        },
      }),
    ),

  delete_task_db: (task: Task, sendOrQueue: SendOrQueue = addToQueue) =>
    handing(
      sendOrQueue,
      task,
      OFFLINETYPE.TASKDELETE,
      { address: 'admin/delete', params: task.id },
      { type: ActionTypes.DELETE_TASK_SUCCESS, payload: task.id },
    ),

  after_prg_task_db: (task: Task, check: PregnancyCheck, sendOrQueue: SendOrQueue = addToQueue) =>
    handing(
      sendOrQueue,
      task,
      OFFLINETYPE.PREGCHECK,
      { address: path`admin/events/${task.id}/pregnancy-check`, params: check },
      performed(task),
    ),

  schedule_breed_plan_update: (
    task: Task | null,
    plan: OfflineWork['Schedule Breed'],
    sendOrQueue: SendOrQueue = addToQueue,
    about?: string,
  ) =>
    handing(
      sendOrQueue,
      task,
      OFFLINETYPE.SCHEDULEBREED,
      { address: path`admin/plans/${plan.id}`, params: plan, about },
      performed(task),
    ),

  /** No litter will come of a breeding, and its tasks go with it. */
  schedule_breed_missed: (
    task: Task | null,
    planId: Id,
    sendOrQueue: SendOrQueue = addToQueue,
    about?: string,
  ) =>
    handing(
      sendOrQueue,
      task,
      OFFLINETYPE.SCHEDULEBREEDMISSED,
      { address: path`admin/plans/${planId}/missed`, params: planId, about },
      { type: ActionTypes.DELETE_TASK_SUCCESS, payload: { planId } },
    ),

  /** Without a task when the device knows none that asked for this birth. */
  birth_new_db: (
    task: Task | null,
    report: BirthReport,
    sendOrQueue: SendOrQueue = addToQueue,
    about?: string,
  ) =>
    handing(
      sendOrQueue,
      task,
      OFFLINETYPE.LITTERBORN,
      { address: 'admin/litters', params: report, about },
      performed(task),
    ),
};
