import { getTaskAll } from '#/api/LocalCache';
import type { Id } from '#/api/records';
import type { NewTask, Task } from '#/api/tasks/Task';
import { TaskService } from '#/api/tasks/TaskService';
import { readUserDate, userPattern } from '#/core/dates/userDate';
import type { Answer } from '#/core/requests/Answer';
import { alertRefusal, isRefused } from '#/core/requests/refusal';
import { wasOfflineAlertShown } from '#/core/requests/wasOfflineAlertShown';
import { refreshFormats } from '#/core/settings/formats';
import { OFFLINETYPE } from '#/offline/OfflineQueueJob';
import { sendUnqueued } from '#/offline/sendUnqueued';
import { sendWork } from '#/offline/sendWork';
import { withQueuedWork } from '#/offline/withQueuedWork';
import type { Action, Dispatch } from '#/state/Action';
import { ActionTypes } from '#/state/ActionTypes';
import { offlineTaskActions } from './offlineTaskActions';
import type { TaskPage } from './taskDataReducer';
import { taskQuery, type TaskQuestion } from './TaskQuestion';

/** A change of a task that the list shows. Resolves with whether it is done; the user has been told if not. */
function changing(change: (dispatch: Dispatch) => Promise<Answer<unknown>>) {
  return async (dispatch: Dispatch): Promise<boolean> => {
    const answer = await change(dispatch).catch(() => null);
    if (isRefused(answer)) alertRefusal(answer);
    return !isRefused(answer);
  };
}

/**
 * Dates that don't fit although the account's date format was checked. They are ignored from then on, so that a damaged
 * record doesn't cause a check with each page.
 */
const misfits = new Set<string>();

/** The server sorts tasks by date. If they don't seem sorted, the account's date format may have changed. */
async function followDays(rows: readonly Task[]) {
  const dates = rows.flatMap(({ date }) => (date && !misfits.has(date) ? date : []));
  const dayOf = (date: string) => readUserDate(date)?.getTime() ?? NaN;
  const misfit = dates.find((date, index) => !(dayOf(date) >= dayOf(dates[index - 1] ?? date)));
  if (!misfit) return;
  const pattern = userPattern();
  if ((await refreshFormats()) && pattern === userPattern()) misfits.add(misfit);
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

  /**
   * Asks the server for the last page of the question. Resolves with its answer, or null if there is none or a newer
   * request has replaced this one.
   */
  fecth_tasks: (question: TaskQuestion) => async (dispatch: Dispatch) => {
    const name = JSON.stringify(question);
    const run = {};
    latest.set(name, run);
    dispatch({ type: ActionTypes.FETCH_TASKS, payload: question });
    const answer = await TaskService.getTasks(taskQuery(question)).catch(() => null);
    await followDays(answer?.data?.data ?? []);
    // The page has been asked for again since, and this answer may be older than what is shown.
    if (latest.get(name) !== run) return null;
    const rows = answer?.data?.data;
    if (isRefused(answer) || !rows) {
      if (!(await wasOfflineAlertShown())) alertRefusal(answer);
      dispatch({ type: ActionTypes.FETCH_TASK_FAIL, payload: question });
      return null;
    }
    const page: TaskPage = {
      question,
      rows: await withQueuedWork(rows),
      totalPages: answer?.data?.last_page || 1,
    };
    dispatch({ type: ActionTypes.FETCH_TASK_SUCCESS, payload: page });
    return { rows, total: answer?.data?.total };
  },

  /** Resolves with the answer, a refusal included, and rejects when the request failed. */
  add_task: (task: NewTask) => async (dispatch: Dispatch) => {
    const answer = await TaskService.addTask(task);
    if (!isRefused(answer) && answer.data)
      dispatch({ type: ActionTypes.ADD_TASK_SUCCESS, payload: answer.data });
    return answer;
  },

  /** `isClosed` is the task's state before the change. */
  done_task: (task: Task, isClosed: Task['closed']) =>
    changing(offlineTaskActions.task_done_db(task, isClosed, sendWork)),

  delete_task: (task: Task) => changing(offlineTaskActions.delete_task_db(task, sendWork)),

  /** The tasks of a breeding go with it, also when somebody else has deleted it before. */
  delete_plan: (planId: Id) => async (dispatch: Dispatch) => {
    const answer = await TaskService.deleteTask(planId, true);
    if (!isRefused(answer) || answer.status === 404)
      dispatch({ type: ActionTypes.DELETE_TASK_SUCCESS, payload: { planId } });
    return answer;
  },

  unArchive: (id: Id) =>
    changing(async (dispatch) => {
      // A waiting "Task Done" would close the task again, so it is deleted.
      const reopening = { type: OFFLINETYPE.TASKDONE, params: { id, isClosed: 1 } };
      const answer = await sendUnqueued(id, reopening, () => TaskService.unArchive(id));
      if (!isRefused(answer)) dispatch({ type: ActionTypes.UNARCHIVE_TASK, payload: id });
      return answer;
    }),

  /** Forgets the tasks of an account or a farm. */
  reset_tasks: (): Action => ({ type: ActionTypes.RESET_TASKS }),
};
