import type { Breeder } from '#/api/breeders/Breeder';
import type { BreedPlan } from '#/api/breeding/BreedPlan';
import type { Litter } from '#/api/litters/Litter';
import type { Id } from '#/api/records';
import type { Task } from '#/api/tasks/Task';
import { mergePage } from '#/core/mergePage';
import { sameJson } from '#/core/sameJson';
import { reducerOf, type Reducer } from '#/state/Action';
import { ActionTypes } from '#/state/ActionTypes';
import { firstQuestion, isSearch, tasksAPage, type TaskQuestion } from './TaskQuestion';
import { belongsTo, isOfPlan, matches, sortedByDay } from './taskRules';

export type TaskDataState = {
  /** Every task that the device knows, by date. */
  tasks: readonly Task[];
  /** What the server found for the question, while that is a search. */
  searchTask: readonly Task[] | null;
  /** What the list shows: the tasks of its tab, or those that a search has found. */
  localTask: readonly Task[];
  question: TaskQuestion;
  totalPageCount: number;
  isLoading: boolean;
  hasFailed: boolean;
  /** The tasks stored by the last run are loaded. Nothing may be stored before that, or they would be lost. */
  isRestored: boolean;
  /** What a task can be about, and the breedings. */
  breeders: Breeder[];
  litters: Litter[];
  plans: BreedPlan[];
};

export type TaskPage = { question: TaskQuestion; rows: Task[]; totalPages: number };

const initial: TaskDataState = {
  tasks: [],
  searchTask: null,
  localTask: [],
  question: firstQuestion,
  totalPageCount: 1,
  isLoading: false,
  hasFailed: false,
  isRestored: false,
  breeders: [],
  litters: [],
  plans: [],
};

/** Whether two questions are the same except for the page. */
const isSameList = (one: TaskQuestion, other: TaskQuestion) =>
  sameJson({ ...one, page: 0 }, { ...other, page: 0 });

/** An answer to an earlier question still updates the tasks of its own tab, but not the list's progress. */
function takePage(state: TaskDataState, { question, rows, totalPages }: TaskPage): Partial<TaskDataState> {
  const place = { page: question.page, pageSize: tasksAPage, isLast: question.page >= totalPages };
  const isAsked = sameJson(question, state.question);
  const progress = isAsked && { isLoading: false, hasFailed: false, totalPageCount: totalPages };
  if (isSearch(question)) {
    const isFound = isSameList(question, state.question);
    return isFound ? { ...progress, searchTask: mergePage(state.searchTask ?? [], rows, place) } : {};
  }
  const fresh = new Set(rows.map(({ id }) => id));
  const isOfTab = (task: Task) => belongsTo(question.tab, task);
  const others = state.tasks.filter((task) => !isOfTab(task) && !fresh.has(task.id));
  const merged = mergePage(state.tasks.filter(isOfTab), rows, place);
  return { ...progress, tasks: sortedByDay([...merged, ...others]) };
}

function show(state: TaskDataState, question: TaskQuestion): Partial<TaskDataState> {
  const isSameSearch = isSearch(question) && isSameList(question, state.question);
  return {
    question,
    searchTask: isSameSearch ? state.searchTask : null,
    totalPageCount: question.page === 1 ? 1 : state.totalPageCount,
    isLoading: false,
    hasFailed: false,
  };
}

function change(state: TaskDataState, id: Task['id'], members: Partial<Task>): Partial<TaskDataState> {
  const changed = (tasks: readonly Task[]) =>
    tasks.map((task) => (task.id === id ? { ...task, ...members } : task));
  const tasks = changed(state.tasks);
  return {
    tasks: 'date' in members ? sortedByDay(tasks) : tasks,
    searchTask: state.searchTask && changed(state.searchTask),
  };
}

/** One task, or all of a breeding. */
type GoneTasks = Task['id'] | { planId: Id };

function remove(state: TaskDataState, gone: GoneTasks): Partial<TaskDataState> {
  const isGone = (task: Task) => (typeof gone === 'object' ? isOfPlan(task, gone.planId) : task.id === gone);
  const without = (tasks: readonly Task[]) => tasks.filter((task) => !isGone(task));
  return { tasks: without(state.tasks), searchTask: state.searchTask && without(state.searchTask) };
}

const reducer = reducerOf<TaskDataState>(initial, {
  [ActionTypes.FETCH_DB_TASKS]: (state, kept: Task[]) => {
    const known = new Set(state.tasks.map(({ id }) => id));
    const tasks = [...state.tasks, ...kept.filter(({ id }) => !known.has(id))];
    return { isRestored: true, tasks: sortedByDay(tasks) };
  },
  [ActionTypes.FETCH_DB_TASK_SUCCESS]: show,
  [ActionTypes.FETCH_TASKS]: (state, question: TaskQuestion) =>
    isSameList(question, state.question) ? { isLoading: true, hasFailed: false } : {},
  [ActionTypes.FETCH_TASK_SUCCESS]: takePage,
  [ActionTypes.FETCH_TASK_FAIL]: (state, question: TaskQuestion) =>
    isSameList(question, state.question) ? { isLoading: false, hasFailed: true } : {},
  [ActionTypes.ADD_TASK_SUCCESS]: (state, task: Task) => ({ tasks: sortedByDay([...state.tasks, task]) }),
  [ActionTypes.UPDATE_TASK_SUCCESS]: (state, task: Task) => change(state, task.id, task),
  [ActionTypes.DONE_TASK_SUCCESS]: (state, { id, closed }: Pick<Task, 'id' | 'closed'>) =>
    change(state, id, { closed }),
  [ActionTypes.DELETE_TASK_SUCCESS]: remove,
  [ActionTypes.UNARCHIVE_TASK]: (state, id: Task['id']) => change(state, id, { archived: 0, closed: 0 }),
  [ActionTypes.FETCH_TASK_BREEDERS_SUCCESS]: (_state, breeders: Breeder[]) => ({ breeders }),
  [ActionTypes.FETCH_TASK_LITTERS_SUCCESS]: (_state, litters: Litter[]) => ({ litters }),
  [ActionTypes.FETCH_PLANS_SUCCESS]: (_state, plans: BreedPlan[]) => ({ plans }),
  [ActionTypes.UNDO_MISSED]: ({ plans }, { id }: { id: Id }) => ({
    plans: plans.filter((plan) => plan.id !== id),
  }),
  [ActionTypes.RESET_TASKS]: () => ({ ...initial, isRestored: true }),
});

function shownTasks({ tasks, searchTask, question }: TaskDataState) {
  const rows = (searchTask ?? tasks).filter(
    (task) => belongsTo(question.tab, task) && (searchTask !== null || matches(task, question)),
  );
  return rows.slice(0, tasksAPage * question.page);
}

/** The tasks that the screens share. What the list shows follows every change at once. */
export const taskDataReducer: Reducer<TaskDataState> = (state, action) => {
  const next = reducer(state, action);
  const isSame =
    state &&
    next.tasks === state.tasks &&
    next.searchTask === state.searchTask &&
    next.question === state.question;
  return isSame ? next : { ...next, localTask: shownTasks(next) };
};
