import { getTaskAll, getTaskPlans, setTask, setTaskPlans } from '#/api/LocalCache';
import type { Id } from '#/api/records';
import type { NewTask, Task } from '#/api/tasks/Task';
import type { TaskEntries } from '#/api/tasks/TaskEntries';
import { TaskService } from '#/api/tasks/TaskService';
import { mergePage } from '#/core/mergePage';
import type { Edit } from '#/core/records/Edit';
import { accepted } from '#/core/requests/Answer';
import { path } from '#/core/requests/endpoints';
import { isRefused } from '#/core/requests/refusal';
import { addToQueue } from '#/offline/addToQueue';
import { OFFLINETYPE, type OfflineWork } from '#/offline/OfflineQueueJob';
import { sendWork } from '#/offline/sendWork';
import { apiBaseUri } from '#/platform/buildSettings';
import type { Action, Dispatch } from '#/state/Action';
import { ActionTypes } from '#/state/ActionTypes';
import { offlineTaskActions } from '#/state/tasks/offlineTaskActions';
import type { TaskDataState } from '#/state/tasks/taskDataReducer';
import type { TaskQuestion } from '#/state/tasks/TaskQuestion';
import { asking } from './asking';

const plansAPage = 40;
type PlanQuestion = { type: 'active' | 'archived'; page: number };

/** Asks for a page of breedings, and keeps it on the device with those before it. */
async function askPlans({ type, page }: PlanQuestion) {
  const answer = await TaskService.getPlans({ type, page, perPage: plansAPage });
  const { data: plans, last_page: totalPages = 1 } = answer.data ?? {};
  if (plans && !isRefused(answer)) {
    const place = { page, pageSize: plansAPage, isLast: page >= totalPages };
    const kept = await getTaskPlans(type);
    void setTaskPlans({ plans: mergePage(kept?.plans ?? [], plans, place), totalPages }, type);
  }
  return answer;
}

type Weighing = typeof OFFLINETYPE.LITTERINDIVIDUALWEIGHT | typeof OFFLINETYPE.LITTERENTIREWEIGHT;

/** Keeps the weighing in the queue, and only then shows its task as done. */
const weighing =
  <Type extends Weighing>(type: Type, task: Task, work: OfflineWork[Type]) =>
  async (dispatch: Dispatch, getState: () => { taskData: TaskDataState }) => {
    await addToQueue(apiBaseUri + path`admin/litters/${work.litterId}/weigh`, type, task, work);
    const isListed = getState().taskData.tasks.some(({ id }) => id === task.id);
    dispatch(
      isListed
        ? { type: ActionTypes.DONE_TASK_SUCCESS, payload: { id: task.id } }
        : { type: ActionTypes.DONE_SCHEDULE_TASK_FAIL, payload: 'Task Not Valid' },
    );
  };

/** The creators for tasks that no screen calls. */
export const spareTaskActions = {
  /** These two only tell the store. They send nothing. */
  fetchTaskData: (question: TaskQuestion): Action => ({ type: ActionTypes.FETCH_TASKS, payload: question }),
  addTaskOffline: (task: NewTask): Action => ({ type: ActionTypes.ADD_TASK, payload: task }),
  clearTask: (): Action => ({ type: ActionTypes.CLEAR_TASK }),
  /** An edit that is sent at once. The form's own save may also leave it to the queue. */
  update_task: (task: Task, edit: Edit<TaskEntries>) =>
    offlineTaskActions.update_task_db(task, edit, undefined, sendWork),
  resetAllTasks: (): Action => ({ type: ActionTypes.RESET_TASKS }),

  fecth_plans: (question: PlanQuestion) =>
    asking('FETCH_PLANS', () => askPlans(question), { take: (answer) => answer?.data }),
  fecth_db_plans: ({ type, page }: PlanQuestion) =>
    asking('FETCH_PLANS', async () => accepted(await getTaskPlans(type)), {
      take: (kept) => kept?.plans.slice(0, plansAPage * page),
    }),
  undo_missed: (planId: Id) => async (dispatch: Dispatch) => {
    const answer = await TaskService.undoMissed(planId).catch(() => null);
    if (!isRefused(answer)) dispatch({ type: ActionTypes.UNDO_MISSED, payload: { id: planId } });
    return answer;
  },

  /** Stores the device's tasks without this one, under the key of `copy`. */
  deleteTask: (id: Id, copy: string) => async () => {
    const kept = await getTaskAll();
    if (kept) await setTask({ ...kept, tasks: kept.tasks.filter((task) => task.id !== id) }, copy);
  },

  litter_weight_individual_task_db: (
    task: Task,
    param: OfflineWork['Litter Individual Weight']['param'],
    litterId: Id,
  ) => weighing(OFFLINETYPE.LITTERINDIVIDUALWEIGHT, task, { param, litterId }),
  litter_weight_entire_task_db: (
    task: Task,
    param: OfflineWork['Litter Entire Weight']['param'],
    litterId: Id,
  ) => weighing(OFFLINETYPE.LITTERENTIREWEIGHT, task, { param, litterId }),
  /** Does nothing, because the sheet for a breeder's weights saves them itself. */
  weight_breed_update: () => () => {},
};
