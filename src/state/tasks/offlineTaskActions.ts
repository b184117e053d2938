import type { BirthReport } from '#/api/breeding/BirthReport';
import type { PregnancyCheck } from '#/api/breeding/PregnancyCheck';
import type { Id } from '#/api/records';
import { editedTask } from '#/api/tasks/editedTask';
import type { Task } from '#/api/tasks/Task';
import type { TaskEntries } from '#/api/tasks/TaskEntries';
import type { Edit } from '#/core/records/Edit';
import { path } from '#/core/requests/endpoints';
import { addToQueue } from '#/offline/addToQueue';
import { OFFLINETYPE, type OfflineWork } from '#/offline/OfflineQueueJob';
import { apiBaseUri } from '#/platform/buildSettings';
import type { Action, Dispatch } from '#/state/Action';
import { ActionTypes } from '#/state/ActionTypes';

/** Keeps the work in the queue, and only then shows it as done: it can't be lost any more. */
function queued<Type extends OFFLINETYPE>(
  task: Task | null,
  type: Type,
  work: { address: string; params: OfflineWork[Type] },
  outcome?: Action,
) {
  return async (dispatch: Dispatch) => {
    await addToQueue(apiBaseUri + work.address, type, task, work.params);
    if (outcome) dispatch(outcome);
  };
}

/** The server decides what becomes of the task; until then no list shows it. */
const performed = ({ id }: Task): Action => ({ type: ActionTypes.DONE_TASK_SUCCESS, payload: { id } });

/** What can be done from a task without a network. The server gets it when it can be reached again. */
export const offlineTaskActions = {
  /** The server finds the new subject by its id; the lists on the device need its record. */
  update_task_db: (task: Task, edit: Edit<TaskEntries>, subject?: Pick<Task, 'breeders' | 'litters'>) =>
    queued(
      task,
      OFFLINETYPE.EDIT,
      { address: path`admin/events/${task.id}`, params: { id: task.id, edit } },
      { type: ActionTypes.UPDATE_TASK_SUCCESS, payload: { ...editedTask(task, edit), ...subject } },
    ),

  /** `isClosed` is the state that the task has so far, and gives up. */
  task_done_db: (task: Task, isClosed: Task['closed']) =>
    queued(
      task,
      OFFLINETYPE.TASKDONE,
      { address: 'admin/reopen', params: { id: task.id, isClosed } },
      {
        type: ActionTypes.DONE_TASK_SUCCESS,
        payload: { id: task.id, closed: Number(isClosed) === 1 ? 0 : 1 },
      },
    ),

  delete_task_db: (task: Task) =>
    queued(
      task,
      OFFLINETYPE.TASKDELETE,
      { address: 'admin/delete', params: task.id },
      { type: ActionTypes.DELETE_TASK_SUCCESS, payload: task.id },
    ),

  after_prg_task_db: (task: Task, check: PregnancyCheck) =>
    queued(
      task,
      OFFLINETYPE.PREGCHECK,
      { address: path`admin/events/${task.id}/pregnancy-check`, params: check },
      performed(task),
    ),

  schedule_breed_plan_update: (task: Task, plan: OfflineWork['Schedule Breed']) =>
    queued(
      task,
      OFFLINETYPE.SCHEDULEBREED,
      { address: path`admin/plans/${plan.id}`, params: plan },
      performed(task),
    ),

  schedule_breed_missed: (task: Task, planId: Id) =>
    queued(
      task,
      OFFLINETYPE.SCHEDULEBREEDMISSED,
      { address: path`admin/plans/${planId}/missed`, params: planId },
      { type: ActionTypes.DELETE_TASK_SUCCESS, payload: { planId } },
    ),

  /** Without a task when the device knows none that asked for this birth. */
  birth_new_db: (task: Task | null, report: BirthReport) =>
    queued(
      task,
      OFFLINETYPE.LITTERBORN,
      { address: 'admin/litters', params: report },
      task ? performed(task) : undefined,
    ),
};
