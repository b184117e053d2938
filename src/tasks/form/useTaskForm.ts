import { useState } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import type { Litter } from '#/api/litters/Litter';
import type { Task } from '#/api/tasks/Task';
import { AppAlert } from '#/core/alerts';
import { dayText } from '#/core/dates/Day';
import { AppEventBus, EventSubscription } from '#/core/events';
import { useEdit } from '#/core/records/useEdit';
import { requireOnline } from '#/core/requests/requireOnline';
import { useSaveOrQueue } from '#/offline/useSaveOrQueue';
import { ActionCreators } from '#/state/ActionCreators';
import { useAppDispatch } from '#/state/store';
import { editOf, entryOf, isNameMissing, isSubjectMissing, newTaskOf, type TaskEntry } from './taskEntry';

export type TaskFormProps = {
  /** The task to change; without one the form creates a task. */
  task?: Task;
  /** Whom the task is about, where that can't be changed. */
  breeder?: Breeder;
  litter?: Litter;
  afterSave?: (saved: Pick<Task, 'date'>) => void;
  closeModal: () => void;
};

type Host = {
  /** What a new task starts with besides. */
  start?: Partial<TaskEntry>;
  recordOf?: typeof newTaskOf;
  /** Which tab of the schedule is told of a task that nobody else waits for. */
  event?: 'Active' | 'all';
};

/** The entries of the task form, and how they are saved. */
export function useTaskForm(
  { afterSave, closeModal, ...known }: TaskFormProps,
  { start, recordOf = newTaskOf, event = 'Active' }: Host = {},
) {
  const { task, breeder, litter } = known;
  const dispatch = useAppDispatch();
  const { entries: entry, edit, change } = useEdit(() => ({ ...entryOf(known), ...start }));
  const [showsErrors, setShowsErrors] = useState(false);

  function finish({ date }: TaskEntry) {
    // The host compares it with the text that came, whatever the account's date format is by now.
    const isMoved = date.iso !== edit.from.date.iso;
    if (afterSave) afterSave({ date: task && !isMoved ? task.date : dayText(date) });
    else AppEventBus.publish(EventSubscription.ScheduleEvents, { type: event });
    closeModal();
  }

  const { save, isSaving } = useSaveOrQueue<TaskEntry>({
    async check(entered) {
      const isIncomplete = isNameMissing(entered) || isSubjectMissing(entered);
      setShowsErrors(isIncomplete);
      // Only a task that the server knows can be changed in the queue.
      return !isIncomplete && (Boolean(task) || requireOnline());
    },
    work: (entered, sendOrQueue) =>
      task &&
      dispatch(
        ActionCreators.update_task_db(
          task,
          editOf(edit.from, entered),
          entered.subject?.records,
          sendOrQueue,
        ),
      ),
    request: (entered) => dispatch(ActionCreators.add_task(recordOf(entered))),
    after(_, saved) {
      AppAlert.show('Success', `Task ${task ? 'updated' : 'created'} successfully.`);
      finish(saved);
    },
    afterQueued: finish,
  });

  return {
    entry,
    change,
    nameError: showsErrors && isNameMissing(entry) ? 'Name is mandatory.' : undefined,
    subjectError: showsErrors && isSubjectMissing(entry) ? 'Field is mandatory.' : undefined,
    /** A task that is opened for a breeder or a litter stays with it. */
    isLocked: Boolean(breeder ?? litter),
    isSaving,
    save: () => void save(entry),
  };
}

export type TaskFormState = ReturnType<typeof useTaskForm>;
