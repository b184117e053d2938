import { getTaskAll } from '#/api/LocalCache';
import type { Id } from '#/api/records';
import type { NewTask, Task } from '#/api/tasks/Task';
import type { TaskEntries } from '#/api/tasks/TaskEntries';
import { TaskService } from '#/api/tasks/TaskService';
import { AppAlert } from '#/core/alerts';
import type { Edit } from '#/core/records/Edit';
import type { Answer } from '#/core/requests/Answer';
import { alertRefusal, isRefused } from '#/core/requests/refusal';
import { OFFLINETYPE } from '#/offline/OfflineQueueJob';
import { sendWork } from '#/offline/sendWork';
import { withWaitingWork } from '#/offline/withWaitingWork';
import type { Action, Dispatch } from '#/state/Action';
import { ActionTypes } from '#/state/ActionTypes';
import { offlineTaskActions } from './offlineTaskActions';
import type { TaskPage } from './taskDataReducer';
import { taskQuery, type TaskQuestion } from './TaskQuestion';

/**
 * Sends a change of a task that the list shows, and changes the list when the server has accepted it. Resolves with
 * whether it has; the user has been told if not.
 */
function changing<Data>(request: () => Promise<Answer<Data>>, accepted: (data: Data | null) => Action) {
  return async (dispatch: Dispatch): Promise<boolean> => {
    const answer = await request().catch(() => null);
    if (isRefused(answer)) {
      alertRefusal(answer);
      return false;
    }
    dispatch(accepted(answer?.data ?? null));
    return true;
  };
}

/** Sends a form's task. Resolves with the answer, a refusal included, and rejects when the request failed. */
function saving(request: () => Promise<Answer<Task>>, type: string, message: string) {
  return async (dispatch: Dispatch): Promise<Answer<Task>> => {
    const answer = await request();
    if (!isRefused(answer)) {
      if (answer.data) dispatch({ type, payload: answer.data });
      AppAlert.show('Success', message);
    }
    return answer;
  };
}

/** The latest request for each page of each question. */
const latest = new Map<string, object>();

/** What the screens do with tasks. */
export const TaskActions = {
  ...offlineTaskActions,

  /** Brings back the tasks that the device knew in its last run. */
  db_fetch_task: () => async (dispatch: Dispatch) => {
    const kept = await getTaskAll().catch(() => null);
    dispatch({ type: ActionTypes.FETCH_DB_TASKS, payload: kept?.tasks ?? [] });
  },

  /** Shows what the device knows. */
  db_fetch_task_success: (question: TaskQuestion): Action => ({
    type: ActionTypes.FETCH_DB_TASK_SUCCESS,
    payload: question,
  }),

  /** Asks the server for the last page of the question. Resolves with its answer, or null without one that counts. */
  fecth_tasks: (question: TaskQuestion) => async (dispatch: Dispatch) => {
    const name = JSON.stringify(question);
    const run = {};
    latest.set(name, run);
    dispatch({ type: ActionTypes.FETCH_TASKS, payload: question });
    const answer = await TaskService.getTasks(taskQuery(question)).catch(() => null);
    // The page has been asked for again since, and this answer may be older than what is shown.
    if (latest.get(name) !== run) return null;
    const rows = answer?.data?.data;
    if (isRefused(answer) || !rows) {
      alertRefusal(answer);
      dispatch({ type: ActionTypes.FETCH_TASK_FAIL, payload: question });
      return null;
    }
    const page: TaskPage = {
      question,
      rows: await withWaitingWork(rows),
      totalPages: answer?.data?.last_page || 1,
    };
    dispatch({ type: ActionTypes.FETCH_TASK_SUCCESS, payload: page });
    return { rows, total: answer?.data?.total };
  },

  add_task: (task: NewTask) =>
    saving(() => TaskService.addTask(task), ActionTypes.ADD_TASK_SUCCESS, 'Task created successfully.'),

  update_task: (id: Id, edit: Edit<TaskEntries>) =>
    saving(
      () => sendWork(OFFLINETYPE.EDIT, { id, edit }),
      ActionTypes.UPDATE_TASK_SUCCESS,
      'Task updated successfully.',
    ),

  /** `isClosed` is the state that the task has so far, and gives up. */
  done_task: (id: Id, isClosed: Task['closed']) =>
    changing(
      () => sendWork(OFFLINETYPE.TASKDONE, { id, isClosed }),
      (data) => ({
        type: ActionTypes.DONE_TASK_SUCCESS,
        payload: { id, closed: data?.event?.closed ?? (Number(isClosed) === 1 ? 0 : 1) },
      }),
    ),

  delete_task: (id: Id) =>
    changing(
      () => sendWork(OFFLINETYPE.TASKDELETE, id),
      () => ({ type: ActionTypes.DELETE_TASK_SUCCESS, payload: id }),
    ),

  /** No litter will come of a breeding, and its tasks go with it. Resolves with the answer, a refusal included. */
  miss_breeding: (planId: Id) => async (dispatch: Dispatch) => {
    const answer = await sendWork(OFFLINETYPE.SCHEDULEBREEDMISSED, planId);
    if (!isRefused(answer)) dispatch({ type: ActionTypes.DELETE_TASK_SUCCESS, payload: { planId } });
    return answer;
  },

  unArchive: (id: Id) =>
    changing(
      () => TaskService.unArchive(id),
      () => ({ type: ActionTypes.UNARCHIVE_TASK, payload: id }),
    ),

  /** Forgets the tasks of an account or a farm. */
  reset_tasks: (): Action => ({ type: ActionTypes.RESET_TASKS }),
};
