import { useState } from 'react';

import type { Task } from '#/api/tasks/Task';
import { saveTask } from '#/api/tasks/saveTask';
import { usePagedList } from '#/core/hooks/usePagedList';
import { reloadSchedule } from '#/core/reloadSchedule';
import { suppressAlert } from '#/core/requests/failures';
import { isProcessed } from '#/core/requests/isProcessed';
import { alertRefusal, isRefused } from '#/core/requests/refusal';
import { ActionCreators } from '#/state/ActionCreators';
import { useAppDispatch } from '#/state/store';
import { isClosed } from '#/tasks/taskFacts';
import { type TimelineQuestion, timelineSource, type TimelineView } from './timelineSource';

/** The tasks of a breeder or a litter, and what can be done with them without a dialog. */
export function useTimeline(whose: Pick<TimelineQuestion, 'of' | 'id'>) {
  const dispatch = useAppDispatch();
  const [view, setView] = useState<TimelineView>('Active');
  const list = usePagedList(timelineSource, { ...whose, view });
  const [busy, setBusy] = useState<readonly Task['id'][]>([]);

  /** A task that was changed belongs to the other view. */
  async function takeOut(task: Task, change: () => Promise<boolean>) {
    setBusy((ids) => [...ids, task.id]);
    if (await change()) {
      list.takeOut(task.id);
      reloadSchedule();
    }
    setBusy((ids) => ids.filter((id) => id !== task.id));
  }

  return {
    list,
    view,
    setView,
    isBusy: (task: Task) => busy.includes(task.id),

    /** Closes an open task and reopens a closed one. The record goes first, with the state that it shall have. */
    turnDone: (task: Task) =>
      takeOut(task, async () => {
        const edit = { from: { closed: task.closed }, to: { closed: isClosed(task) ? 0 : 1 } } as const;
        const answer = await saveTask(task.id, edit).catch(suppressAlert);
        // Without an answer the queue takes it from here.
        if (!answer || !isRefused(answer) || !(isProcessed(answer) || answer.status === 500))
          return dispatch(ActionCreators.done_task(task, task.closed));
        alertRefusal(answer);
        return false;
      }),
    deleteTask: (task: Task) => takeOut(task, () => dispatch(ActionCreators.delete_task(task))),
    unarchive: (task: Task) => takeOut(task, () => dispatch(ActionCreators.unArchive(task.id))),
  };
}
