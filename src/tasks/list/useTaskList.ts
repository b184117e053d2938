import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { Task } from '#/api/tasks/Task';
import { AppAlert } from '#/core/alerts';
import { EventSubscription } from '#/core/events';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { useOnInvalidate } from '#/core/hooks/useOnInvalidate';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { serverChanges } from '#/core/requests/serverChanges';
import { ActionCreators } from '#/state/ActionCreators';
import { store, useAppDispatch, useAppSelector } from '#/state/store';
import { firstQuestion, taskTabs, type TaskFilter, type TaskQuestion } from '#/state/tasks/TaskQuestion';
import type { ShownList } from '#/ui/lists/PagedList';

/** The user's tasks: from the device at once, from the server when it can be reached. */
export function useTaskList(searchKeyword: string) {
  const dispatch = useAppDispatch();
  const tasks = useAppSelector((state) => state.taskData);
  const { question } = tasks;
  const [isOnline, setOnline] = useState(false);
  const [isChecking, setChecking] = useState(true);
  const [isRefreshing, setRefreshing] = useState(false);
  const [busy, setBusy] = useState<readonly Task['id'][]>([]);

  /** While the system can't tell, the device counts as offline. */
  async function networkConnectionCheck() {
    setChecking(true);
    const isReachable = (await NetworkStatus.isConnected()) === true;
    setOnline(isReachable);
    setChecking(false);
    return isReachable;
  }

  const changesKnown = useRef(serverChanges());
  /** Asks for every page of the question: whoever has read on keeps their place. */
  async function show(next: TaskQuestion) {
    changesKnown.current = serverChanges();
    dispatch(ActionCreators.db_fetch_task_success(next));
    if (!(await networkConnectionCheck())) return;
    // A task that moves to another page between two answers is in neither, or in both.
    for (let turn = 0; turn < 3 && (await askPages(next)) === 'moved'; turn++);
  }
  /** One after the other, until the user asks for something else. */
  async function askPages(next: TaskQuestion) {
    const ids: Task['id'][] = [];
    const totals = new Set<number | undefined>();
    for (let page = 1; page <= next.page; page++) {
      const answer = await dispatch(ActionCreators.fecth_tasks({ ...next, page }));
      if (!answer || store.getState().taskData.question !== next) return 'ended';
      ids.push(...answer.rows.map(({ id }) => id));
      totals.add(answer.total);
    }
    return totals.size > 1 || new Set(ids).size < ids.length ? 'moved' : 'complete';
  }
  /** By the time something was done, the user may have turned to another tab. */
  const reload = () => show(store.getState().taskData.question);
  async function reloadIfStale() {
    if (tasks.hasFailed || changesKnown.current !== serverChanges()) await reload();
  }
  const change = (members: Partial<TaskQuestion>) => show({ ...question, page: 1, ...members });

  const start = useEffectEvent(async () => {
    if (!tasks.isRestored) await dispatch(ActionCreators.db_fetch_task());
    await show({ ...firstQuestion, keyword: searchKeyword });
  });
  useEffect(() => void start(), []);

  useAppEvent(EventSubscription.ScheduleEvents, ({ type }) => {
    const tab = taskTabs.find((one) => one === type.toLowerCase()) ?? question.tab;
    void (tab === question.tab ? reload() : change({ tab }));
  });
  // The event of the queue may have reloaded the list just before.
  useOnInvalidate(reloadIfStale);

  async function refresh() {
    setRefreshing(true);
    await change({});
    setRefreshing(false);
  }

  async function more() {
    const next = { ...question, page: question.page + 1 };
    if (tasks.isLoading || isChecking || !isOnline) return;
    if (tasks.hasFailed) return reload();
    if (next.page > tasks.totalPageCount) return;
    if (!(await networkConnectionCheck())) return;
    // Dispatched in one go: after the first alone the list counts as loaded, and while its end is in sight it would
    // ask for page after page.
    dispatch(ActionCreators.db_fetch_task_success(next));
    void dispatch(ActionCreators.fecth_tasks(next));
  }

  /** Online the server changes the task; without a network the queue keeps the work. */
  async function work(task: Task, online: () => Promise<unknown>, offline: () => Promise<unknown>) {
    setBusy((ids) => [...ids, task.id]);
    try {
      await ((await networkConnectionCheck()) ? online() : offline());
    } catch {
      AppAlert.show('Failed', "This couldn't be kept on your device. Please try again.");
    } finally {
      setBusy((ids) => ids.filter((id) => id !== task.id));
    }
  }

  /** Marks an open task as done, and reopens a closed one. */
  const closeEvent = (task: Task) =>
    work(
      task,
      async () => {
        // The server creates the next task of a repeated one when it is closed.
        if (await dispatch(ActionCreators.done_task(task, task.closed))) void reload();
      },
      () => dispatch(ActionCreators.task_done_db(task, task.closed)),
    );

  const deleteTask = (task: Task) =>
    work(
      task,
      async () => {
        if (await dispatch(ActionCreators.delete_task(task)))
          AppAlert.show('Deleted Successfully', 'The task has been successfully deleted.');
      },
      () => dispatch(ActionCreators.delete_task_db(task)),
    );

  const list: ShownList<Task> = {
    rows: tasks.localTask,
    isLoading: !tasks.isRestored || isChecking || tasks.isLoading,
    isLoadingMore: tasks.isLoading && question.page > 1,
    isRefreshing,
    hasMore: tasks.hasFailed || question.page < tasks.totalPageCount,
    hasFailed: tasks.hasFailed,
    refresh: () => void refresh(),
    reloadIfStale,
    more: () => void more(),
  };

  return {
    list,
    question,
    isOnline,
    isSyncing: tasks.isLoading,
    isBusy: (task: Task) => busy.includes(task.id),
    reload,
    /** Whether the device still has the task, however long ago the list was drawn. */
    isKnown({ id }: Task) {
      const { searchTask, tasks: all } = store.getState().taskData;
      return (searchTask ?? all).some((task) => task.id === id);
    },
    showTab: (tab: TaskQuestion['tab']) => void change({ tab }),
    search: (keyword: string) => {
      if (keyword.trim()) void change({ keyword });
    },
    cancelSearch: () => {
      if (question.keyword) void change({ keyword: '' });
    },
    filter: (filter: TaskFilter) => void change(filter),
    closeEvent,
    deleteTask,
    unArchive: (task: Task) => dispatch(ActionCreators.unArchive(task.id)),
  };
}
